import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

/** Keeps presses from the page while its changes are under way. */
export const ProfileLoadingOverlay = () => (
  <View style={styles.cover}>
    <ActivityIndicator testID="loader" size="large" color={legacyColors.accent} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    justifyContent: 'center',
    backgroundColor: legacyColors.loginBackgroundColor,
  },
});
