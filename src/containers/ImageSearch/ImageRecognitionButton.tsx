/*
 * Renders the camera button without any press behaviour of its own: the caller passes `onPress`
 * with the other Pressable props. These are spread last, so they can also replace the label or the
 * test ID.
 */
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { legacyColors } from '@/theme';

import { ImageRecognitionIcon } from './CameraIcon';

interface Props extends PressableProps {
  /**
   * Narrower than Pressable's own `style`, which may be a function: here it goes into an array,
   * where a function has no effect.
   */
  style?: StyleProp<ViewStyle>;
}

/** The round camera button that starts a search by a photo. */
export const ImageRecognitionButton = ({ style, ...pressable }: Props) => (
  <Pressable
    testID="image_recognition_button"
    accessibilityRole="button"
    accessibilityLabel="Search by photo"
    hitSlop={4}
    style={[styles.button, style]}
    {...pressable}
  >
    <ImageRecognitionIcon />
  </Pressable>
);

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
});
