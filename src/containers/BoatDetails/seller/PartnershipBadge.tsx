/*
 * Renders one line of text that names the partnership and, for a badge with a known number of
 * years, adds these in semibold after a separator.
 */
import { StyleSheet, Text } from 'react-native';

import { legacyColors } from '@/theme';

const PARTNERSHIP = 'Trusted Quaymart Partner';
const SEPARATOR = ' | ';
const BADGE_YEARS: Partial<Record<string, string>> = { gold: '10+ Years', silver: '5+ Years' };

export const PartnershipBadge = ({ badge, isCentered }: { badge: string; isCentered: boolean }) => {
  // "gold" adds " | 10+ Years"; "bronze" has no entry, so `years` is undefined and both the
  // separator and the years are left out.
  const years = BADGE_YEARS[badge];
  return (
    <Text style={[styles.text, isCentered && styles.centered]}>
      {PARTNERSHIP}
      {years && SEPARATOR}
      {years && <Text style={styles.years}>{years}</Text>}
    </Text>
  );
};

const styles = StyleSheet.create({
  text: {
    fontFamily: legacyColors.title.family,
    fontSize: legacyColors.fontSizes.partnership,
    lineHeight: 20,
    color: legacyColors.color.gray5,
  },
  centered: { textAlign: 'center' },
  years: { fontWeight: legacyColors.fontWeights.semibold },
});
