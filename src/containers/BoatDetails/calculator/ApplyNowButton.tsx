/*
 * Presents a payment figure in a tinted block, with a closing note and, unless the boat is from a
 * dealer, a button that calls openModal. It calculates nothing itself: the caller passes a new
 * amount whenever the inputs change, and the live region lets screen readers announce it.
 */
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { Text } from '@/components/texts/Text';
import { legacyColors, radius } from '@/theme';
import { priceFormatter } from '@/utils/boats/prices';
import { CALCULATOR_ADJUSTMENT_TEXT } from '@/utils/financing';

import { palette } from '../constants';

/**
 * An undefined amount shows a bare "$", whereas 0 is formatted like any other figure.
 */
interface Props {
  headerTitle: string;
  /** Unknown until the first calculation is done. */
  amount?: number;
  /**
   * Removes the question and the button; title, amount and note stay.
   */
  isFromDealer: boolean;
  openModal: () => void;
}

/** The calculated amount and "Apply Now", hidden for dealers, who offer their own loans. */
export const ApplyNowButton = ({ headerTitle, amount, isFromDealer, openModal }: Props) => (
  <View style={styles.block}>
    <Text style={styles.title}>{headerTitle}</Text>
    <Text testID="text_amount_label" aria-live="polite" style={styles.amount}>
      {amount === undefined ? '$' : priceFormatter(amount)}
    </Text>
    {!isFromDealer && (
      <>
        <Text style={styles.question}>Ready for the next step?</Text>
        <TapButton text="Apply Now" handlePress={openModal} style={styles.button} />
      </>
    )}
    <Text style={styles.note}>{CALCULATOR_ADJUSTMENT_TEXT}</Text>
  </View>
);

/**
 * "as const" keeps 'center' a literal type, which the style types require. The styles below spread
 * this first, so that their own values win: amount replaces the gray with dark blue.
 */
const text = {
  textAlign: 'center',
  color: legacyColors.color.gray5,
} as const;

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: radius.md,
    backgroundColor: palette.lightBlue,
  },
  title: { ...text, fontSize: 16, lineHeight: 24, fontWeight: '600' },
  amount: { ...text, fontSize: 28, lineHeight: 36, fontWeight: '700', color: palette.darkBlue },
  question: { ...text, marginTop: 8, fontSize: 16, lineHeight: 24 },
  button: { backgroundColor: palette.darkBlue, borderColor: palette.darkBlue },
  note: { ...text, marginTop: 8, fontSize: 12, lineHeight: 17 },
});
