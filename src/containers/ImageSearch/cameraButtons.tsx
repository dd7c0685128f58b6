/*
 * Offers two buttons for the image search, one to sit inside a search field and a round one with
 * its own drawing. Both leave the action to `onPress`. They share a test ID and a label, so a
 * query by either finds both when they are on screen together.
 */
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { icons } from '@/components/icons';
import { legacyColors } from '@/theme';

const GREY = legacyColors.toolbarButton;
/**
 * `as const` keeps 'round' a literal type, as the svg props require; otherwise it would widen to
 * string.
 */
const LINE = {
  stroke: GREY,
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A camera with a sparkle at its upper right. */
const CameraIcon = () => (
  <Svg width={21} height={26} viewBox="0 0 21 26" fill="none">
    <Path d="M11.5 7H8L6.3 9.4H3a2 2 0 0 0-2 2V20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-7.5" {...LINE} />
    <Circle cx={10} cy={15.4} r={3.3} {...LINE} />
    <Path
      d="M16.5 2.5c.5 2.6 1.4 3.5 4 4-2.6.5-3.5 1.4-4 4-.5-2.6-1.4-3.5-4-4 2.6-.5 3.5-1.4 4-4Z"
      fill={GREY}
    />
  </Svg>
);

/** The camera inside a search field. */
export const InfieldCameraButton = ({
  onPress,
  style,
}: Pick<PressableProps, 'onPress' | 'style'>) => (
  <Pressable
    testID="image_recognition_button"
    accessibilityRole="button"
    accessibilityLabel="Search by photo"
    style={style}
    onPress={onPress}
  >
    <icons.NlsInfieldButtonIcon size={35} />
  </Pressable>
);

/** The round camera button that starts a search by a photo. */
export const ImageRecognitionButton = ({ onPress }: Pick<PressableProps, 'onPress'>) => (
  <Pressable
    testID="image_recognition_button"
    accessibilityRole="button"
    accessibilityLabel="Search by photo"
    hitSlop={4}
    style={styles.button}
    onPress={onPress}
  >
    <View style={styles.centred}>
      <CameraIcon />
    </View>
  </Pressable>
);

/**
 * The uneven padding moves the icon slightly to the right. The border and left padding take 12 and
 * the content is 18 wide, so its centre lies at 12 + 9 = 21, against 20 for the button itself.
 */
const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    paddingLeft: 11,
    paddingRight: 9,
    borderWidth: 1,
    borderColor: legacyColors.gray,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: legacyColors.card,
  },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
