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
  frame: { flex: 1, overflow: 'hidden', backgroundColor: '#3F74A5' },
  // From the top down: the sky stays behind the logo on short screens and over the keyboard.
  picture: {
    top: 0,
    bottom: 'auto',
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 1200 / 2600,
  },
});
