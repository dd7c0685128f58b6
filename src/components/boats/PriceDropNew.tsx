/*
 * Shows a price drop in themed text beside its icon, or nothing when there is no amount.
 */
import { StyleSheet, View } from 'react-native';

import { semanticColors, spacing, ThemedText } from '@/theme';

import { icons } from '../icons';

/**
 * Read once when the module loads, so icon and text share one fixed colour instead of asking
 * `useTheme`.
 */
const color = semanticColors.basic.text.secondary;

export const PriceDropNew = ({ amount }: { amount?: string }) =>
  amount ? (
    <View style={styles.row}>
      <icons.PriceDropIcon size={20} color={color} />
      <ThemedText variant="medium" color={color}>
        {amount}
      </ThemedText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, marginLeft: spacing.sm },
});
