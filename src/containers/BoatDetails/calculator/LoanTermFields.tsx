/*
 * Edits the term and rate of a loan whose values belong to the caller. Years and months are two
 * views of the one term, which is stored in months, so typing in one field changes what the other
 * shows. NumberField holds the raw text during editing, while each keystroke already goes to the
 * caller as a parsed number. The rate is passed on as text.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Input } from '@/components/inputs/Input';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';
import {
  calculateTermInYears,
  calculateYearToMonth,
  convertToFloat,
  MINIMUM_TERM_LENGTH_IN_MONTHS,
} from '@/utils/financing';

import type { LoanTerms } from './useLoan';

interface NumberFieldProps {
  label: string;
  testID: string;
  placeholder: string;
  /** What the field shows while it is not being typed into. */
  value: string;
  /**
   * Called on each keystroke, so it has to cope with empty and half-typed text.
   */
  onChangeText: (text: string) => void;
  onBlur?: () => void;
}

/** Shows the raw text while focused, so that partial input like "1500." is not reformatted. */
export const NumberField = ({ value, onChangeText, onBlur, ...field }: NumberFieldProps) => {
  // Undefined means that nobody is typing. An empty string counts as typed text, so a field that
  // was just cleared stays empty instead of filling up again.
  const [typed, setTyped] = useState<string>();

  return (
    <Input
      {...field}
      keyboardType="decimal-pad"
      value={typed ?? value}
      onChangeText={(text) => {
        setTyped(text);
        onChangeText(text);
      }}
      onBlur={() => {
        // Dropping the raw text brings back the caller's value: a typed "1500." turns into "1500"
        // if that is what the caller made of it.
        setTyped(undefined);
        onBlur?.();
      }}
    />
  );
};

/**
 * Zero, negative numbers and NaN all fail the comparison and give the minimum, so the term stays
 * positive even while a field is empty.
 */
const orMinimum = (months: number) => (months > 0 ? months : MINIMUM_TERM_LENGTH_IN_MONTHS);

/**
 * The term counts whole months: 2.3 years are 27.6 months and become 28.
 */
const yearsToTerm = (text: string) =>
  orMinimum(Math.round(calculateYearToMonth(String(convertToFloat(text)))));

interface Props {
  terms: LoanTerms;
  onBlurRate?: () => void;
}

/** How long the loan runs, in years or in months, and at which rate. */
export const LoanTermFields = ({ terms, onBlurRate }: Props) => (
  <>
    <NumberField
      label="Loan term in years"
      testID="loan_term_years_input"
      placeholder="24"
      value={String(calculateTermInYears(terms.term))}
      onChangeText={(text) => terms.setTerm(yearsToTerm(text))}
    />
    <Text style={styles.or}>Or</Text>
    <NumberField
      label="Loan term in months"
      testID="loan_term_months_input"
      placeholder="240"
      value={String(terms.term)}
      onChangeText={(text) => terms.setTerm(orMinimum(convertToFloat(text)))}
    />
    <Input
      label="Interest Rate (APR)"
      testID="interest_rate_input"
      placeholder="5"
      keyboardType="decimal-pad"
      value={terms.rate}
      onChangeText={terms.changeRate}
      onBlur={onBlurRate}
    />
  </>
);

const styles = StyleSheet.create({
  or: {
    marginBottom: 12,
    fontSize: 16,
    textAlign: 'center',
    color: legacyColors.color.gray5,
  },
});
