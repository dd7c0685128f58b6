/*
 * Draws the app's placeholder picture; a given `style` replaces the default full width and height
 * of 200 instead of adding to it.
 */
import { Image, type ImageStyle } from 'expo-image';
import { StyleSheet, type StyleProp } from 'react-native';

import { images } from '@/theme';

export const PlaceholderImage = ({ style = styles.picture }: { style?: StyleProp<ImageStyle> }) => (
  <Image testID="placeholder_image" source={images.placeholder} style={style} />
);

const styles = StyleSheet.create({ picture: { width: '100%', height: 200 } });
