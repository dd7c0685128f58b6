/*
 * Lists the key facts in the newer layout, one row each with icon, label and value. The choice of
 * facts, their order and the dropping of empty ones are left to getKeyFacts; only the price is
 * filtered out here.
 */
import { StyleSheet, View } from 'react-native';

import { ThemedIcon } from '@/components/icons/ThemedIcon';
import { snakeCase } from '@/lib/snakeCase';
import { borderWidth, semanticColors, spacing, ThemedText } from '@/theme';

import { getKeyFacts, ICONS, LabelEnum, type BoatDetailInfoProps } from '../facts/keyFacts';

const { neutral } = semanticColors.status;

/**
 * The two test IDs are built differently: for "Engine Hours" the icon has "engine_hours_icon", but
 * the value has "engine hours_value", with a space. The latter sits on the label's text, not on
 * the value's.
 */
const RenderDetailItem = ({ label, value }: { label: LabelEnum; value: string }) => (
  <View style={styles.row}>
    <ThemedIcon token="m" icon={ICONS[label]} testID={`${snakeCase(label)}_icon`} />
    <ThemedText variant="medium" color={neutral.text} testID={`${label.toLowerCase()}_value`}>
      {label}:
    </ThemedText>
    <ThemedText variant="bodyDefault" color={neutral.text} style={styles.value}>
      {value}
    </ThemedText>
  </View>
);

/** The key facts, without the price, which the header already shows. */
export const BoatDetailInfo = (boat: BoatDetailInfoProps) => (
  <View style={styles.block}>
    {getKeyFacts(boat)
      .filter(({ label }) => label !== LabelEnum.Price)
      .map((fact) => (
        <RenderDetailItem key={fact.label} {...fact} />
      ))}
  </View>
);

/**
 * The shrinking value lets a long text wrap inside its row and not run past the edge.
 */
const styles = StyleSheet.create({
  block: {
    gap: spacing.sm,
    marginTop: spacing.md,
    paddingVertical: spacing.md,
    borderTopWidth: borderWidth.sm,
    borderBottomWidth: borderWidth.sm,
    borderColor: semanticColors.basic.border.secondary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  value: { flexShrink: 1 },
});
