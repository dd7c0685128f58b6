/*
 * Shows an icon beside an amount the caller has already formatted, and renders nothing when the
 * amount is missing or empty.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '../icons';
import { Text } from '../texts/Text';

export const PriceDrop = ({ amount }: { amount?: string }) =>
  amount ? (
    <View style={styles.row}>
      <icons.PriceDropIcon size={18} />
      <Text style={styles.amount}>{amount}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  amount: { fontSize: 16, lineHeight: 19, color: '#303030' },
});
