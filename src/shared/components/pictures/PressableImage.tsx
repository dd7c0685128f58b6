/*
 * Wraps a picture in a button whose touch area reaches 12 beyond each edge. The picture is
 * memoised, so a new `onPress` alone does not draw it again.
 */
import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { memo } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

/** In a recycled row the picture stays as it is. */
const SteadyImage = memo(Image);

interface Props {
  /**
   * Compared by identity: an object built anew at each render defeats the memo.
   */
  source: ImageProps['source'];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

export const PressableImage = ({ source, onPress, style, imageStyle }: Props) => (
  <Pressable testID="pressable-image" role="button" hitSlop={12} onPress={onPress} style={style}>
    <SteadyImage source={source} style={imageStyle} />
  </Pressable>
);
