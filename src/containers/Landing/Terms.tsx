/*
 * Draws the footer sentence with the underlined terms link beneath it; where the link leads is up
 * to handlePress.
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
 * Only the link reacts to touch, within an area 10 larger on each side. Its accessibility label is
 * spoken in place of the visible text.
 */
export const Terms = ({ handlePress }: { handlePress: () => void }) => (
  <View style={styles.footer}>
    <Text style={styles.text}>{LANDING_SCREEN_LABELS.FOOTER_TEXT}</Text>
    <TouchableOpacity
      testID={LANDING_SCREEN_TEST_IDS.TERMS_BUTTON}
      accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
      accessibilityLabel={LANDING_SCREEN_ACCESSIBILITY_LABELS.TERMS_BUTTON}
      hitSlop={10}
      onPress={handlePress}
    >
      <Text style={[styles.text, styles.link]}>{LANDING_SCREEN_LABELS.TERMS_TEXT}</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The link adds just the underline to the footer's text style, so both lines keep the same colour,
 * font and size.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'center', marginTop: 20, gap: 2 },
  text: {
    color: legacyColors.grey,
    fontFamily: legacyColors.font.primaryDisplayFont,
    fontSize: 14,
    textAlign: 'center',
  },
  link: { textDecorationLine: 'underline' },
});
