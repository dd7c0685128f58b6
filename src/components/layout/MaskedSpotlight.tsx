/*
 * Covers the window with a modal whose coloured sheet is drawn through an SVG mask. The mask is
 * white throughout, which shows the sheet, and black shapes from `renderMask` cut holes in it. The
 * children are laid over the sheet.
 */
import { useState, type PropsWithChildren, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Svg, { Defs, Mask, Rect } from 'react-native-svg';

import { OptimisedModal } from '../sheets/OptimisedModal';

type Props = PropsWithChildren<{
  isVisible?: boolean;
  onClose?: () => void;
  backgroundColor?: string;
  /**
   * From 0 to 1; at 0.7, 30% of what lies beneath still shows through.
   */
  backgroundOpacity?: number;
  dismissOnBackgroundPress?: boolean;
  onBackgroundPress?: () => void;
  /** Draws in black what stays bright. */
  renderMask?: () => ReactNode;
  testID?: string;
}>;

/** Dims the whole screen but for some spots. */
export const MaskedSpotlight = ({
  isVisible = false,
  onClose,
  backgroundColor = 'black',
  backgroundOpacity = 0.7,
  dismissOnBackgroundPress = false,
  onBackgroundPress,
  renderMask,
  children,
  testID,
}: Props) => {
  const { width, height } = useWindowDimensions();
  const [wasVisible, setWasVisible] = useState(isVisible);
  const [visible, setVisible] = useState(isVisible);
  // The prop is copied only when it changes. After a press has hidden the modal, a parent that
  // keeps `isVisible` true does not bring it back; it has to pass false and then true.
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    setVisible(isVisible);
  }

  // Hides the modal itself, so it closes even if the parent leaves `isVisible` as it is.
  // `onBackgroundPress` is called whether or not the press dismisses, and after `onClose`.
  const handlePress = () => {
    if (dismissOnBackgroundPress) {
      setVisible(false);
      onClose?.();
    }
    onBackgroundPress?.();
  };

  return (
    <OptimisedModal testID={testID} visible={visible} transparent animationType="fade">
      <View style={{ width, height }}>
        <Svg
          testID="svg-container"
          width={width}
          height={height}
          viewBox={`0 0 ${width} ${height}`}
          style={{ position: 'absolute' }}
        >
          <Defs>
            <Mask id="mask" testID="mask-area" x={0} y={0} width={width} height={height}>
              <Rect testID="visible-area-sheet" width={width} height={height} fill="#FFF" />
              {renderMask?.()}
            </Mask>
          </Defs>
          <Rect
            testID="background-sheet"
            width={width}
            height={height}
            fill={backgroundColor}
            opacity={backgroundOpacity}
            mask="url(#mask)"
            onPress={handlePress}
          />
        </Svg>
        {children}
      </View>
    </OptimisedModal>
  );
};
