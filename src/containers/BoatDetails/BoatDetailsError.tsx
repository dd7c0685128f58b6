/*
 * Lays a full-size frame over its parent, with a back button in a bar and the caller's own message
 * below it. The button is drawn here so that the user can leave even though the boat's page is
 * covered.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { icons } from '@/components/icons';
import { HEADER_HEIGHT } from '@/constants/layout';
import { legacyColors } from '@/theme';

/** Takes the place of a boat that cannot be shown. */
export const BoatDetailsError = ({ children }: PropsWithChildren) => {
  // `useNavigation` throws where there is no navigation around it, so this must be drawn below the
  // navigation container.
  const navigation = useNavigation();
  return (
    <SafeAreaView testID="boat_error_container" style={styles.frame}>
      <View testID="error_toolbar" style={styles.column}>
        <View style={styles.bar}>
          <Pressable
            testID="back_button"
            role="button"
            accessibilityLabel="Back"
            onPress={navigation.goBack}
            style={styles.back}
          >
            <icons.BackButtonIcon size={18} color={legacyColors.color.gray5} />
          </Pressable>
        </View>
        {children}
      </View>
    </SafeAreaView>
  );
};

/**
 * `inset: 0` stretches the frame to its parent's edges without taking room in the layout.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, zIndex: 100, backgroundColor: legacyColors.card },
  column: { flex: 1, paddingBottom: 15 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_HEIGHT,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: legacyColors.border,
  },
  back: { width: 32, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
