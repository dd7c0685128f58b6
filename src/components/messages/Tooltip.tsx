/*
 * Shows a coloured bubble in a modal above the wrapped children. Opening it measures where the
 * children are in the window, and laying out the bubble gives its width; both are needed to place
 * it. Until then the bubble is transparent but still laid out, since its layout is what reports
 * the width.
 */
import {
  useLayoutEffect,
  useRef,
  useState,
  type ComponentRef,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { OptimisedModal } from '../sheets/OptimisedModal';

const EDGE = 12;
const ARROW = 10;

interface TooltipProps extends PropsWithChildren {
  isVisible: boolean;
  /** Called for a press anywhere and for the back key. */
  onClose: () => void;
  content: ReactNode;
  color: string;
  testID?: string;
}

/**
 * Window coordinates of the children: the middle of their width, and their upper edge.
 */
interface Anchor {
  centre: number;
  top: number;
}

/** A bubble above its children, with an arrow that points at them. */
export const Tooltip = ({ isVisible, onClose, content, color, testID, children }: TooltipProps) => {
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const anchorView = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const [bubbleWidth, setBubbleWidth] = useState(0);

  // Measures each time the tooltip opens, since the children may have moved in the meantime. The
  // wrapper has `collapsable={false}` so that Android keeps a native view to measure.
  useLayoutEffect(() => {
    if (!isVisible) return;
    anchorView.current?.measureInWindow((x, y, width) =>
      setAnchor({ centre: x + width / 2, top: y }),
    );
  }, [isVisible]);

  // The middle of the window only stands in until the first measurement, while the bubble is still
  // transparent.
  const { centre, top } = anchor ?? { centre: windowWidth / 2, top: windowHeight / 2 };
  // Centres the bubble on the children but keeps it 12 from both sides. In a window 360 wide, a
  // bubble of 200 over a centre of 340 would start at 240; it is held at 360 - 12 - 200 = 148. The
  // arrow is then set at 340 - 148 - 5 = 187 inside it and still points at 340.
  const left = Math.max(EDGE, Math.min(centre - bubbleWidth / 2, windowWidth - EDGE - bubbleWidth));
  const isPlaced = anchor !== undefined && bubbleWidth > 0;

  return (
    <>
      <View ref={anchorView} collapsable={false}>
        {children}
      </View>
      <OptimisedModal visible={isVisible} transparent animationType="fade" onRequestClose={onClose}>
        {/* Without a label: a screen reader starts here, and reads the content. */}
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose}>
          <View
            testID={testID}
            pointerEvents="none"
            onLayout={({ nativeEvent }) => setBubbleWidth(nativeEvent.layout.width)}
            style={[
              styles.bubble,
              {
                left,
                bottom: windowHeight - top + ARROW,
                maxWidth: windowWidth - 2 * EDGE,
                backgroundColor: color,
                opacity: isPlaced ? 1 : 0,
              },
            ]}
          >
            {content}
            <View
              style={[styles.arrow, { left: centre - left - ARROW / 2, backgroundColor: color }]}
            />
          </View>
        </Pressable>
      </OptimisedModal>
    </>
  );
};

/**
 * The arrow is a square turned by 45 degrees and half sunk into the bubble, so only its lower
 * corner shows.
 */
const styles = StyleSheet.create({
  bubble: { position: 'absolute', borderRadius: 8, paddingHorizontal: 12, paddingVertical: 10 },
  arrow: {
    position: 'absolute',
    bottom: -ARROW / 2,
    width: ARROW,
    height: ARROW,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
});
