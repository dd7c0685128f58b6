/*
 * Shows an icon and the amount by which a price fell, and draws nothing when the amount is missing
 * or empty.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '../icons';
import { Text } from '../texts/Text';

/**
 * The values double as the allowed strings for `type`, so a caller may pass the constant or the
 * same literal. Without a `type` the style for details applies.
 */
export const FONT_TYPE = { DETAILS: 'boat details', RESULTS: 'search results' } as const;

interface Props {
  /** The formatted drop. */
  amount?: string;
  type?: (typeof FONT_TYPE)[keyof typeof FONT_TYPE];
}

export const PriceDrop = ({ amount, type = FONT_TYPE.DETAILS }: Props) =>
  amount ? (
    <View style={styles.row}>
      <icons.PriceDropIcon size={18} />
      <Text style={[styles.amount, type === FONT_TYPE.RESULTS ? styles.results : styles.details]}>
        {amount}
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { fontSize: 16, lineHeight: 19 },
  results: { color: '#5E5E5E', fontWeight: '500' },
  details: { color: '#303030', fontWeight: '400' },
});
