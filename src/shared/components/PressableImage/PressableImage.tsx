/*
 * Wraps a picture in a pressable with the button role, whose touch area reaches 12 points past its
 * edges; `style` goes to the pressable and `imageStyle` to the picture.
 */
import { Image, type ImageProps, type ImageStyle } from 'expo-image';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  source: ImageProps['source'];
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

export const PressableImage = ({ source, onPress, style, imageStyle }: Props) => (
  <Pressable testID="pressable-image" role="button" hitSlop={12} onPress={onPress} style={style}>
    <Image source={source} style={imageStyle} />
  </Pressable>
);
