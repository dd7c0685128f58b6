/*
 * Draws the "or" divider and, below it, the link for going on as a guest; the press is handed to
 * guestIn, and nothing here guards against repeated presses.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import {
  ACCESSIBILITY_ROLES,
  LANDING_SCREEN_ACCESSIBILITY_LABELS,
  LANDING_SCREEN_LABELS,
  LANDING_SCREEN_TEST_IDS,
} from '@/shared/constants/texts';
import { legacyColors } from '@/theme';

/**
 * The two lines share the free width equally, which keeps the word between them centred whatever
 * its length. The touch area reaches 10 beyond the link on each side.
 */
export const GuestLogin = ({ guestIn }: { guestIn: () => void }) => (
  <>
    <View style={styles.divider}>
      <View style={styles.line} />
      <Text style={styles.or}>{LANDING_SCREEN_LABELS.OR_TEXT}</Text>
      <View style={styles.line} />
    </View>
    <TouchableOpacity
      testID={LANDING_SCREEN_TEST_IDS.GUEST_BUTTON}
      accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
      accessibilityLabel={LANDING_SCREEN_ACCESSIBILITY_LABELS.GUEST_BUTTON}
      hitSlop={10}
      onPress={guestIn}
      style={styles.guest}
    >
      <Text style={styles.link}>{LANDING_SCREEN_LABELS.CONTINUE_AS_GUEST}</Text>
    </TouchableOpacity>
  </>
);

/**
 * Spread into both text styles, so a change of colour or font here reaches the divider's word and
 * the link alike.
 */
const text = { color: legacyColors.grey, fontFamily: legacyColors.font.primaryDisplayFont };
const styles = StyleSheet.create({
  divider: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 10 },
  line: { flex: 1, height: 1, backgroundColor: legacyColors.color.gray2 },
  or: { ...text, fontSize: 14 },
  guest: { marginTop: 20 },
  link: { ...text, fontSize: 16, fontWeight: '400', textDecorationLine: 'underline' },
});
