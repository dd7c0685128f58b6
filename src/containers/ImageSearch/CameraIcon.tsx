/*
 * Draws the camera of the image search, bare or centred in its parent. Props given to either
 * component reach the `Svg` after its defaults, so a caller can change the size or colour scheme
 * there.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { legacyColors } from '@/theme';

const GREY = legacyColors.toolbarButton;
const LINE = {
  stroke: GREY,
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A camera with a sparkle at its upper right. */
export const CameraIcon = (props: SvgProps) => (
  <Svg width={21} height={26} viewBox="0 0 21 26" fill="none" {...props}>
    <Path d="M11.5 7H8L6.3 9.4H3a2 2 0 0 0-2 2V20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-7.5" {...LINE} />
    <Circle cx={10} cy={15.4} r={3.3} {...LINE} />
    <Path
      d="M16.5 2.5c.5 2.6 1.4 3.5 4 4-2.6.5-3.5 1.4-4 4-.5-2.6-1.4-3.5-4-4 2.6-.5 3.5-1.4 4-4Z"
      fill={GREY}
    />
  </Svg>
);

/**
 * The wrapper fills its parent, and a `style` passed in lands on the drawing, not on the wrapper.
 */
export const ImageRecognitionIcon = (props: SvgProps) => (
  <View style={styles.centred}>
    <CameraIcon {...props} />
  </View>
);

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
