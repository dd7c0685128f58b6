import { StyleSheet, View } from 'react-native';

import { images, legacyColors } from '@/theme';

import { Tooltip } from '../messages/Tooltip';
import { PressableImage } from '../pictures/PressableImage';

import { Text } from '../texts/Text';
import { usePaymentTooltip, type BoatMonthlyPaymentProps } from './usePaymentTooltip';

/** The monthly payment in the older design; a press shows the loan terms in a tooltip. */
export const BoatMonthlyPayment = (props: BoatMonthlyPaymentProps) => {
  const { isOpen, handleClose, handlePress, markLabel, line, explanation } =
    usePaymentTooltip(props);
  const info = (
    <PressableImage
      source={images.info}
      imageStyle={styles.icon}
      style={styles.iconSpace}
      accessibilityLabel={markLabel}
      onPress={handlePress}
    />
  );
  return (
    <View testID="monthly-payment-container" style={styles.row}>
      <Text
        testID="monthly-payment-pressable"
        // Hidden from screen readers: the info icon next to it does the same.
        accessible={false}
        accessibilityRole="text"
        onPress={handlePress}
        style={styles.line}
      >
        {line}
      </Text>
      {props.onPressMonthlyPrice ? (
        info
      ) : (
        <Tooltip
          testID="monthly-payment-tooltip"
          isVisible={isOpen}
          onClose={handleClose}
          color="#0D2943"
          content={<Text style={styles.explanation}>{explanation}</Text>}
        >
          {info}
        </Tooltip>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 5 },
  line: {
    flexShrink: 1,
    color: legacyColors.color.softAccent,
    fontSize: 16,
    lineHeight: 19,
    fontWeight: '400',
  },
  icon: { width: 14, height: 14 },
  // Makes a 48-point touch target; the negative margins keep the layout unchanged.
  iconSpace: { padding: 17, marginVertical: -17, marginHorizontal: 3 - 17 },
  explanation: {
    color: legacyColors.card,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '400',
  },
});
