/*
 * Keeps the term and rate of one loan and shows them in a toast at the bottom. Hook and component
 * do not call each other: the caller passes the hook's state and close handler on as props. A
 * press on a payment fills the state and shows the toast, and closing it only hides it.
 */
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { BottomToast } from '@/components/messages/BottomToast';
import { Text } from '@/components/texts/Text';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { getTermByAmount } from '@/utils/boats/prices';
import type { ListingSummary } from '@/utils/boats/types';

const INITIAL_MONTHLY_PAYMENT_STATE = {
  isVisible: false,
  /** In months. */
  term: '',
  /** In percent. */
  apr: '',
};

/** The loan that the toast explains. */
export const useMonthlyPaymentToast = () => {
  const [monthlyPaymentToast, setToast] = useState(INITIAL_MONTHLY_PAYMENT_STATE);
  // A missing rate becomes an empty text instead of "undefined", while a rate of 0 stays "0".
  const apr = useAppSelector(({ app }) => String(app.corvexData.rate ?? ''));

  // Copies the rate at the moment of the press, so a later change in the store leaves an open
  // toast as it is.
  const handleMonthlyPaymentPress = useCallback(
    (boat: ListingSummary) =>
      setToast({ isVisible: true, term: String(getTermByAmount(boat)), apr }),
    [apr],
  );
  // Flips the visibility alone; term and rate stay, so the sentence does not lose its numbers as
  // the toast closes.
  const handleOnCloseMonthlyPaymentToast = useCallback(
    () => setToast((toast) => ({ ...toast, isVisible: false })),
    [],
  );
  return { monthlyPaymentToast, handleMonthlyPaymentPress, handleOnCloseMonthlyPaymentToast };
};

const TOAST_DURATION = 3000;

interface Props {
  isVisible: boolean;
  term: string;
  apr: string;
  /**
   * Goes to the close button and to `BottomToast` alike, so it should bear being called when
   * already closed.
   */
  onClose: () => void;
}

/** Tells what loan an estimated payment rests on. */
export const MonthlyPaymentToast = ({ isVisible, term, apr, onClose }: Props) => (
  <BottomToast isVisible={isVisible} onClose={onClose} timeToHide={TOAST_DURATION}>
    <View style={styles.bar}>
      <Text accessibilityLiveRegion="polite" style={styles.text}>
        {`Estimated monthly payment based on a ${term} month loan at ${apr} APR.`}
      </Text>
      <Pressable
        testID="close-button"
        accessibilityRole="button"
        accessibilityLabel="Close"
        hitSlop={16}
        onPress={onClose}
      >
        <icons.CloseButtonIcon fill={legacyColors.card} size={16} />
      </Pressable>
    </View>
  </BottomToast>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: legacyColors.blue,
  },
  text: {
    width: '75%',
    color: legacyColors.card,
    fontSize: 14,
    lineHeight: 18,
  },
});
