/*
 * Switches the price drop filter on and off by storing a date or an empty string.
 */
import { StyleSheet } from 'react-native';

import { LabeledToggle } from '@/components/inputs/LabeledToggle';
import { spacing } from '@/theme';
import { priceDropDate } from '@/utils/search/priceDropDate';
import { filterTitle } from '@/utils/search/searchFields';

import type { FilterControlProps } from '../state/types';

/** Only boats whose price has come down lately. */
export const PriceDropToggle = ({ currentQueryParams, handleChange }: FilterControlProps) => {
  // The stored date is the switch's whole state. Turning it on takes a new priceDropDate(); a date
  // already stored stays as it is until the switch goes off.
  const enabled = !!currentQueryParams.priceRevisedSince;
  return (
    <LabeledToggle
      label={filterTitle('priceRevisedSince')}
      enabled={enabled}
      onToggle={() => handleChange('priceRevisedSince', enabled ? '' : priceDropDate())}
      style={styles.row}
    />
  );
};

const styles = StyleSheet.create({
  row: { marginTop: spacing.sm, paddingLeft: spacing.s12, paddingRight: spacing.s12 },
});
