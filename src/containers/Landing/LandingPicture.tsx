import { ImageBackground, StyleSheet, type ViewProps } from 'react-native';

/** The sea at sunset over the whole screen. */
export const LandingPicture = ({ style, ...view }: ViewProps) => (
  <ImageBackground
    {...view}
    source={require('./quaymart-landing.webp')}
    resizeMode="cover"
    style={[styles.frame, style]}
    imageStyle={styles.picture}
  />
);

const styles = StyleSheet.create({
  // The colour of the sea stands there until the picture is decoded.
  frame: { flex: 1, paddingTop: 40, backgroundColor: '#3F74A5' },
  // A shipped picture has its own size unless told otherwise.
  picture: { width: '100%', height: '100%' },
});
