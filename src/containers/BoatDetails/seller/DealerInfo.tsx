/*
 * Writes the dealer's name, with address and phone below it when they are given. The caller picks
 * between a centred block and a left-aligned one that fills the rest of a row.
 */
import { StyleSheet, Text, View } from 'react-native';

import { legacyColors } from '@/theme';

import { PhoneLink } from './PhoneLink';

interface Props {
  dealerName: string;
  dealerAddress?: string;
  dealerPhone?: string;
  centered: boolean;
  onPhonePress?: () => void;
}

export const DealerInfo = ({
  dealerName,
  dealerAddress,
  dealerPhone,
  centered,
  onPhonePress,
}: Props) => {
  // Alignment is set on the texts as well as on the container, because a name that wraps would
  // otherwise keep its lines on the left within a centred box.
  const textAlign = centered ? 'center' : 'left';
  return (
    <View style={centered ? styles.centered : styles.info}>
      <Text style={[styles.name, { textAlign, marginBottom: centered ? 12 : 4 }]}>
        {dealerName}
      </Text>
      {!!dealerAddress && <Text style={[styles.address, { textAlign }]}>{dealerAddress}</Text>}
      {!!dealerPhone && <PhoneLink phone={dealerPhone} iconSize={14} onPress={onPhonePress} />}
    </View>
  );
};

/**
 * Must stand above the styles, which read these values as soon as the module loads.
 */
const { fontSizes, lineHeights, fontWeights, title, color } = legacyColors;

const styles = StyleSheet.create({
  info: { flex: 1, alignItems: 'flex-start' },
  centered: { alignItems: 'center' },
  name: {
    fontFamily: title.family,
    fontSize: fontSizes.dealerName,
    lineHeight: lineHeights.dealerName,
    fontWeight: fontWeights.semibold,
    color: color.gray5,
  },
  address: {
    marginBottom: 4,
    fontFamily: title.family,
    fontSize: fontSizes.address,
    lineHeight: lineHeights.address,
    color: color.gray5,
  },
});
