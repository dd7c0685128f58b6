import { StyleSheet, View } from 'react-native';

import { ThemedIcon } from '@/shared/components/icons/ThemedIcon';
import { snakeCase } from '@/shared/lib/snakeCase';
import { borderWidth, semanticColors, spacing, ThemedText } from '@/theme';
import { getBoatSellerType } from '@/utils/boats/sellerType';

import { ICONS, LabelEnum, NOT_KNOWN_YET, type BoatDetailInfoProps } from '../facts/BoatDetailInfo';

const { neutral } = semanticColors.status;

/** The facts that every buyer asks for first. */
export const BoatDetailInfo = ({ normalizedBoat, rating }: BoatDetailInfoProps) => {
  const { make, model, length, year } = normalizedBoat;
  const rows: [LabelEnum, number | string | undefined][] = [
    [LabelEnum.Make, make],
    [LabelEnum.Model, model],
    [LabelEnum.Length, length],
    [LabelEnum.Year, year],
    [LabelEnum.Engines, String(rating?.engines ?? NOT_KNOWN_YET)],
    [LabelEnum.EngineHours, String(rating?.engineHours ?? NOT_KNOWN_YET)],
    [LabelEnum.Seller, getBoatSellerType(normalizedBoat) || 'N/A'],
  ];
  return (
    <View style={styles.block}>
      {rows.map(
        ([label, value]) =>
          !!value && (
            <View key={label} style={styles.row}>
              <ThemedIcon token="m" icon={ICONS[label]} testID={`${snakeCase(label)}_icon`} />
              <ThemedText
                variant="medium"
                color={neutral.text}
                testID={`${label.toLowerCase()}_value`}
              >
                {label}:
              </ThemedText>
              <ThemedText variant="bodyDefault" color={neutral.text} style={styles.value}>
                {value}
              </ThemedText>
            </View>
          ),
      )}
    </View>
  );
};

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
