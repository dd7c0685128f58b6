/*
 * Draws two dropdowns side by side, one for the lowest year and one for the highest, over values
 * that the parent holds. A pick goes from the native picker through a validator, which checks it
 * against the opposite bound, and on to handleChange; the new value comes back through
 * currentQueryParams. No choice is kept in local state, so both lists are rebuilt from the stored
 * values on each render.
 */
import { Picker } from '@react-native-picker/picker';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { fonts, useStyles, type Theme } from '@/theme';

import type { FilterControlProps } from '../state/types';
import { getMaxYears, getMinYears, maxValueValidator, minValueValidator } from './years';

interface Props {
  name: 'min' | 'max';
  label: string;
  value: string;
  years: string[];
  /**
   * Receives the raw text of the row, which may be "No Min" or "No Max"; the validators turn those
   * into an empty value before anything is stored.
   */
  onPick: (entry: string) => void;
}

const YearList = ({ name, label, value, years, onPick }: Props) => {
  const styles = useStyles(createStyles);
  // A value without a row of its own falls back to the first row: "" or "0" shows "No Min" in the
  // left list.
  const selected = years.includes(value) ? value : years[0];
  return (
    <View style={styles.frame}>
      <Picker
        testID={`${name}_year_picker`}
        // On Android a label takes the place of the value.
        accessibilityLabel={`${label}, ${selected}`}
        mode="dialog"
        prompt={label}
        selectedValue={selected}
        onValueChange={onPick}
        style={styles.picker}
      >
        {years.map((year) => (
          <Picker.Item
            key={year}
            testID={`${name}_year_picker_item-${year}`}
            label={year}
            value={year}
          />
        ))}
      </Picker>
    </View>
  );
};

/** The first and the last model year. */
export const YearPicker = ({ currentQueryParams, handleChange }: FilterControlProps) => {
  const styles = useStyles(createStyles);
  // An absent bound becomes "", which parses to NaN, and comparisons with NaN are false, so a year
  // picked against it is stored as it is. With yearMax "2010", picking 2012 as the minimum stores
  // "2010" and leaves the maximum alone.
  const { yearMin = '', yearMax = '' } = currentQueryParams;
  return (
    <View testID="year_picker_view" style={styles.row}>
      <YearList
        name="min"
        label="Earliest year"
        value={yearMin}
        years={getMinYears(yearMin)}
        onPick={(entry) => handleChange('yearMin', minValueValidator(entry, yearMax))}
      />
      <Text style={styles.splitter}>to</Text>
      <YearList
        name="max"
        label="Latest year"
        value={yearMax}
        years={getMaxYears(yearMax)}
        onPick={(entry) => handleChange('yearMax', maxValueValidator(entry, yearMin))}
      />
    </View>
  );
};

const createStyles = ({ colors, typography, radius, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s12,
      paddingTop: spacing.s12,
      paddingHorizontal: spacing.s12,
    },
    splitter: { ...typography.bodyDefault, color: colors.basic.text.secondary },
    frame: {
      flex: 1,
      height: 48,
      justifyContent: 'center',
      borderWidth: borderWidth.sm,
      borderColor: colors.input.fieldBorder.default,
      borderRadius: radius.md,
      backgroundColor: colors.input.fieldSurface.default,
      overflow: 'hidden',
    },
    picker: {
      height: '100%',
      borderWidth: 0,
      paddingHorizontal: spacing.s12,
      backgroundColor: 'transparent',
      color: colors.input.fieldText,
      fontFamily: fonts.primary,
      fontSize: 16,
    },
  });
