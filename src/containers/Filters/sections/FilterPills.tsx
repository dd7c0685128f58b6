import { StyleSheet } from 'react-native';

import { useStyles, type Theme } from '@/theme';
import { FILTERS, type Filter } from '@/utils/search/filters';
import type { PillFilter } from '@/utils/search/searchFields';

import { Pill } from '../pickers/Pill';
import { PillBar } from '../pickers/PillBar';

interface Props {
  filter: PillFilter;
  value?: string;
  /** "" takes the filter off. */
  onChoose: (value: string) => void;
}

/** One filter's values side by side. */
export const FilterPills = ({ filter, value = '', onChoose }: Props) => {
  const styles = useStyles(createStyles);
  const { choices = [], noChoice = 'All', testID }: Filter = FILTERS[filter];
  return (
    <PillBar
      testID={testID}
      activePillContainerStyle={styles.activePill}
      activePillTextStyle={styles.activeText}
      extraStyles={styles.bar}
    >
      {[{ label: noChoice, value: '' }, ...choices].map((option) => (
        <Pill
          key={option.label}
          label={option.label}
          active={option.value === value}
          onPress={() => onChoose(option.value)}
        />
      ))}
    </PillBar>
  );
};

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    bar: { marginHorizontal: spacing.s12 },
    activePill: { backgroundColor: colors.selector.surface.selected },
    activeText: { color: colors.selector.text.selected, fontWeight: '700' },
  });
