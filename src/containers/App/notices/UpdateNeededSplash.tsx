/*
 * Covers the whole app with a modal that tells the user to update and offers one button to the
 * store. It keeps no state and passes no close handler, so whoever renders it decides when it goes
 * away. A press runs openStore, which starts the store request and returns at once.
 */
import { Modal, StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { crashReports } from '@/platform/crashReports';
import { storeRating } from '@/platform/storeRating';
import { legacyColors } from '@/theme';

/**
 * The press handler returns nothing, so failures have to end here: a failed opening is recorded,
 * and a failed recording is swallowed so that it does not become an unhandled rejection.
 */
const openStore = () => {
  storeRating
    .openStorePage()
    .catch((error: unknown) => crashReports.recordError(error).catch(() => {}));
};

/** Stands in place of the app until it is updated. */
export const UpdateNeededSplash = () => (
  <Modal visible>
    <View style={styles.page}>
      <View style={styles.logo}>
        <icons.QMLogoSystemMessage width={195} height={38} color={legacyColors.main} />
      </View>
      <View style={styles.texts}>
        <Text testID="UpdateNeededSplash__text1" style={styles.text}>
          You are using an outdated version of our app
        </Text>
        <Text testID="UpdateNeededSplash__text2" style={styles.text}>
          Please update before continuing
        </Text>
      </View>
      <View style={styles.action}>
        <Button text="Go to Play Store" handlePress={openStore} style={styles.button} />
      </View>
    </View>
  </Modal>
);

/**
 * The flex values 2, 3 and 2 share out the height that the logo's top margin leaves.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.blue },
  logo: { flex: 2, alignItems: 'center', marginTop: '30%' },
  texts: { flex: 3, justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  text: { color: legacyColors.main, fontSize: 18, textAlign: 'center' },
  action: { flex: 2 },
  button: { alignSelf: 'stretch', marginHorizontal: 10 },
});
