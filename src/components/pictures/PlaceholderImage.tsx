/*
 * Shows the bundled placeholder, at full width and 200 high unless a style is given, which
 * replaces that default entirely.
 */
import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';

import { images } from '@/theme';

export const PlaceholderImage = ({ style = styles.picture }: { style?: ImageProps['style'] }) => (
  <Image testID="placeholder_image" source={images.placeholder} style={style} />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: 200 } });
