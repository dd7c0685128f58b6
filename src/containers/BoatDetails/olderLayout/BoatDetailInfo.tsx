import Anchor from 'lucide-react-native/icons/anchor';
import Calendar from 'lucide-react-native/icons/calendar';
import DollarSign from 'lucide-react-native/icons/circle-dollar-sign';
import Clock from 'lucide-react-native/icons/clock';
import Cog from 'lucide-react-native/icons/cog';
import Ruler from 'lucide-react-native/icons/ruler';
import Ship from 'lucide-react-native/icons/ship';
import User from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/shared/components/texts/Text';
import { snakeCase } from '@/shared/lib/snakeCase';
import { legacyColors, ThemedText } from '@/theme';
import type { formatBoatRatings, NormalizedBoatDetails } from '@/utils/boats/details';
import { getBoatSellerType } from '@/utils/boats/sellerType';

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

export const ICONS: Record<LabelEnum, typeof Anchor> = {
  [LabelEnum.Price]: DollarSign,
  [LabelEnum.Make]: Ship,
  [LabelEnum.Model]: Anchor,
  [LabelEnum.Length]: Ruler,
  [LabelEnum.Year]: Calendar,
  [LabelEnum.Engines]: Cog,
  [LabelEnum.EngineHours]: Clock,
  [LabelEnum.Seller]: User,
};

interface RenderDetailItemProps {
  label: LabelEnum;
  value: number | string;
}

const RenderDetailItem = ({ label, value }: RenderDetailItemProps) => {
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

const fieldsToRender = [
  [LabelEnum.Price, 'price'],
  [LabelEnum.Make, 'make'],
  [LabelEnum.Model, 'model'],
  [LabelEnum.Length, 'length'],
  [LabelEnum.Year, 'year'],
] as const;

export const NOT_KNOWN_YET = '…';

export interface BoatDetailInfoProps {
  normalizedBoat: NormalizedBoatDetails;
  /** Missing until the details have arrived. */
  rating?: ReturnType<typeof formatBoatRatings>;
}

/** The facts that every buyer asks for first. */
export const BoatDetailInfo = ({ normalizedBoat, rating }: BoatDetailInfoProps) => (
  <View style={styles.block}>
    <ThemedText variant="sectionTitle" color={legacyColors.color.gray5} style={styles.title}>
      Boat Details
    </ThemedText>
    {fieldsToRender.map(([label, field]) => {
      const value = normalizedBoat[field];
      return value ? <RenderDetailItem key={label} label={label} value={value} /> : null;
    })}
    <RenderDetailItem label={LabelEnum.Engines} value={rating?.engines ?? NOT_KNOWN_YET} />
    <RenderDetailItem label={LabelEnum.EngineHours} value={rating?.engineHours ?? NOT_KNOWN_YET} />
    <RenderDetailItem label={LabelEnum.Seller} value={getBoatSellerType(normalizedBoat) || 'N/A'} />
  </View>
);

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
