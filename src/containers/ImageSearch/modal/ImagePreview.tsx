import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

/** The chosen photo, whole in an upright frame of which the box shows the middle. */
export const ImagePreview = ({ uri }: { uri?: string }) => (
  <View style={styles.box}>
    <Image
      testID="image-to-be-submitted"
      accessibilityLabel="Your photo"
      source={uri}
      contentFit="contain"
      style={styles.frame}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: '100%',
    aspectRatio: 1.615,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  frame: { width: '101%', aspectRatio: 326 / 435 },
});
