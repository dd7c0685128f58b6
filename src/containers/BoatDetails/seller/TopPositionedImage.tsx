import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { ErrorResilientImage } from '@/shared/components/pictures/ErrorResilientImage';

interface Props {
  imageUrl: string;
  style: StyleProp<ViewStyle>;
  testID?: string;
}

/** Fills its box from the top down, so that a portrait keeps its head. */
export const TopPositionedImage = ({ imageUrl, style, testID }: Props) => (
  <View testID={testID} style={[styles.box, style]}>
    <ErrorResilientImage
      source={imageUrl}
      contentFit="cover"
      contentPosition="top"
      style={StyleSheet.absoluteFill}
    />
  </View>
);

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
