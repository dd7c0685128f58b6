/*
 * Lists the key facts in the older layout under a title of its own. The facts arrive chosen,
 * ordered and without empty ones from getKeyFacts, and all of them are drawn here, the price
 * included.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { legacyColors, ThemedText } from '@/theme';

import { getKeyFacts, ICONS, type BoatDetailInfoProps, type LabelEnum } from '../facts/keyFacts';

/**
 * Label and value form one text here, such as "Year: 2015", so the test ID ending in "_value"
 * finds both together.
 */
const RenderDetailItem = ({ label, value }: { label: LabelEnum; value: string }) => {
  // Needs a capitalized name, or JSX would look for a built-in element.
  const Icon = ICONS[label];
  return (
    <View style={styles.row}>
      <Icon testID={`${snakeCase(label)}_icon`} size={20} strokeWidth={1.8} color="#2976AA" />
      <Text testID={`${label.toLowerCase()}_value`} style={styles.text}>
        {`${label}: ${value}`}
      </Text>
    </View>
  );
};

export const BoatDetailInfo = (boat: BoatDetailInfoProps) => (
  <View style={styles.block}>
    <ThemedText variant="sectionTitle" color={legacyColors.color.gray5} style={styles.title}>
      Boat Details
    </ThemedText>
    {getKeyFacts(boat).map((fact) => (
      <RenderDetailItem key={fact.label} {...fact} />
    ))}
  </View>
);

/**
 * The minimum height keeps short rows evenly spaced, while a value that wraps can still make its
 * row taller.
 */
const styles = StyleSheet.create({
  block: {
    marginTop: 16,
    paddingVertical: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: legacyColors.border,
  },
  title: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  text: {
    flexShrink: 1,
    color: legacyColors.color.gray5,
    fontSize: 16,
    lineHeight: 22,
  },
});
