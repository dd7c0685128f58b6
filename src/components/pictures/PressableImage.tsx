/*
 * Makes a picture act as a button. The picture is memoised apart from the button, so a new
 * `onPress` does not re-render it as long as `source` and `imageStyle` keep their identity.
 */
import { Image, type ImageProps } from 'expo-image';
import { memo } from 'react';
import { Pressable, type ViewProps } from 'react-native';

/** In a recycled row the picture stays as it is. */
const SteadyImage = memo(Image);

interface Props {
  source: ImageProps['source'];
  onPress: () => void;
  accessibilityLabel: string;
  style?: ViewProps['style'];
  imageStyle?: ImageProps['style'];
}

export const PressableImage = ({ source, imageStyle, ...button }: Props) => (
  <Pressable testID="pressable-image" role="button" {...button}>
    <SteadyImage source={source} style={imageStyle} />
  </Pressable>
);
