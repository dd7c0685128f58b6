/*
 * Draws one fact about a boat as a row: the icon that belongs to its label, then label and value
 * as a single text. The label does three jobs, as visible text, as key to the icon and as source
 * of the test ID.
 */
import { StyleSheet, Text, View } from 'react-native';

import { legacyColors } from '@/theme';

import * as icons from './factIcons';

export enum LabelEnum {
  Price = 'Price',
  Make = 'Make',
  Model = 'Model',
  Length = 'Length',
  Year = 'Year',
  Engines = 'Engines',
  EngineHours = 'Engine Hours',
  Seller = 'Seller',
}

/**
 * The Record type makes a label without an icon a compile error.
 */
const ICONS: Record<LabelEnum, (typeof icons)[keyof typeof icons]> = {
  [LabelEnum.Price]: icons.Price,
  [LabelEnum.Make]: icons.Make,
  [LabelEnum.Model]: icons.Model,
  [LabelEnum.Length]: icons.Length,
  [LabelEnum.Year]: icons.Year,
  [LabelEnum.Engines]: icons.Engines,
  [LabelEnum.EngineHours]: icons.EngineHours,
  [LabelEnum.Seller]: icons.Seller,
};

interface Props {
  label: LabelEnum;
  value: number | string;
}

export const RenderDetailItem = ({ label, value }: Props) => {
  // The capital matters: JSX takes a lowercase name for a built-in element. The test ID further
  // down keeps the label's spaces, as in "engine hours_value".
  const Icon = ICONS[label];
  return (
    <View style={styles.row}>
      <Icon />
      <Text testID={`${label.toLowerCase()}_value`} style={styles.text}>
        {`${label}: ${value}`}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  text: {
    flexShrink: 1,
    color: legacyColors.color.gray5,
    fontFamily: legacyColors.title.family,
    fontSize: 16,
    lineHeight: 22,
  },
});
