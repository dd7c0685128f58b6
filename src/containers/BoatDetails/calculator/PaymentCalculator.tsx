/*
 * Shows a two-tab loan calculator for a boat, or nothing when the price is absent or hideRule
 * excludes the boat. The displayed price is parsed into a number, a missing term is filled in from
 * it, and both calculators receive the same conditions. They also share one monthly payment, so
 * the result of the first tab becomes the starting value of the second. Both stay mounted and are
 * told whether they are visible, which lets their own state outlive a change of tab.
 */
import { useMemo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors, radius, ThemedText } from '@/theme';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
  SITE_PLACE,
} from '@/utils/analytics';
import type { MonthlyPaymentConditions } from '@/utils/boats/types';
import {
  BOAT_PRICE_TERM_THRESHOLD,
  hideRule,
  openFinancingWebview,
  sanitizeStringToNumber,
  SUGGESTED_TERM_ABOVE_THRESHOLD,
  SUGGESTED_TERM_BELOW_THRESHOLD,
} from '@/utils/financing';

import { palette } from '../constants';
import { MonthlyCalculator } from './MonthlyCalculator';
import { TotalLoanAmountCalculator } from './TotalLoanAmountCalculator';

interface PaymentCalculatorProps {
  /** As displayed, "$125,000". */
  price?: string;
  /**
   * Read only by hideRule, together with the price, before the calculator is drawn.
   */
  year?: number;
  isFromDealer: boolean;
  conditions: MonthlyPaymentConditions;
}

/** The tabs in their order, by their labels. */
enum TabOptions {
  MonthlyPayment = 'Monthly Payment',
  TotalLoanAmount = 'Total Loan Amount',
}

interface TabHeaderProps {
  activeTab: TabOptions;
  setActiveTab: (tab: TabOptions) => void;
}

/**
 * Draws the tabs straight from the enum: its string members make Object.values give just the
 * labels, and each serves as key, text and selected value. The first gets rounded left corners and
 * the other rounded right ones, which fits a row of two.
 */
const TabHeader = ({ activeTab, setActiveTab }: TabHeaderProps) => (
  <View role="tablist" style={styles.row}>
    {Object.values(TabOptions).map((label, index) => {
      const isActive = label === activeTab;
      return (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isActive}
          onPress={() => setActiveTab(label)}
          style={({ pressed }) => [
            styles.tab,
            index === 0 ? styles.first : styles.last,
            isActive && styles.activeTab,
            pressed && { opacity: 0.6 },
          ]}
        >
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.label, isActive && styles.activeLabel]}
          >
            {label}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * A price equal to the threshold already gets the term for dearer boats.
 */
const suggestedTerm = (price: number) =>
  price >= BOAT_PRICE_TERM_THRESHOLD
    ? SUGGESTED_TERM_ABOVE_THRESHOLD
    : SUGGESTED_TERM_BELOW_THRESHOLD;

/**
 * Reports the click before the browser is opened, and does not wait for the page. Defined outside
 * the component, it stays the same function between draws, which the memoised
 * TotalLoanAmountCalculator needs in order to skip them.
 */
const openApplication = () => {
  sendEvent(FIREBASE_EVENTS.INTERNAL_LINK, {
    action_type: ACTION_TYPE.CLICK,
    action_label: 'payment calculator - apply now',
    detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
    ...SITE_PLACE.LISTINGS,
  });
  void openFinancingWebview();
};

const Calculator = ({
  price,
  isFromDealer,
  conditions: { rateInPercentage, termInMonths },
}: PaymentCalculatorProps & { price: string }) => {
  const [activeTab, setActiveTab] = useState(TabOptions.MonthlyPayment);
  const [monthlyPayment, setMonthlyPayment] = useState(0);
  const listingPrice = sanitizeStringToNumber(price);
  // Keyed on the values, not on the object received: useLoanTerms compares conditions by identity,
  // so a fresh object with the same numbers would throw away the term and rate the user has
  // entered. A term of 0 is replaced, for example by 180 months at $40,000, while a rate of 0 is
  // kept.
  const conditions = useMemo(
    () => ({ rateInPercentage, termInMonths: termInMonths || suggestedTerm(listingPrice) }),
    [rateInPercentage, termInMonths, listingPrice],
  );

  return (
    <View testID="loan_calculator_container" style={styles.card}>
      <ThemedText
        accessibilityRole="header"
        variant="sectionTitle"
        color={legacyColors.color.gray5}
        style={styles.title}
      >
        Payment Calculator
      </ThemedText>
      <TabHeader activeTab={activeTab} setActiveTab={setActiveTab} />
      <MonthlyCalculator
        visible={activeTab === TabOptions.MonthlyPayment}
        price={listingPrice}
        conditions={conditions}
        isFromDealer={isFromDealer}
        setMonthlyPayment={setMonthlyPayment}
        openModal={openApplication}
      />
      <TotalLoanAmountCalculator
        visible={activeTab === TabOptions.TotalLoanAmount}
        conditions={conditions}
        isFromDealer={isFromDealer}
        monthlyPayment={monthlyPayment}
        setMonthlyPayment={setMonthlyPayment}
        openModal={openApplication}
      />
    </View>
  );
};

/** What a loan for the boat costs each month, or how much boat a payment buys. */
export const PaymentCalculator = ({ price, ...props }: PaymentCalculatorProps) =>
  !price || hideRule(props.year, price) ? null : <Calculator price={price} {...props} />;

/**
 * Later entries in a style array win, so activeTab replaces the border colour set by tab.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 20 },
  title: { marginBottom: 12 },
  row: { flexDirection: 'row', marginBottom: 20 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: legacyColors.border,
  },
  first: { borderTopLeftRadius: radius.md, borderBottomLeftRadius: radius.md },
  last: { borderTopRightRadius: radius.md, borderBottomRightRadius: radius.md },
  activeTab: { backgroundColor: palette.lightBlue, borderColor: palette.blue },
  label: {
    fontSize: 15,
    lineHeight: 20,
    color: legacyColors.color.gray5,
  },
  activeLabel: { fontWeight: '700', color: palette.darkBlue },
});
