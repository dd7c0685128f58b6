/*
 * Renders single-choice filters as titled rows of pills inside one card. PillSection picks its
 * rows out of FILTER_ROWS by section, and Condition does the same for one fixed filter; both read
 * the current value from the filter context and pass it to FilterPills. A press travels back
 * through onChoose as the pill's value, so the pills keep no state of their own.
 */
import { Fragment, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { Pill } from '@/components/buttons/Pill';
import { PillBar } from '@/components/buttons/PillBar';
import { Title } from '@/components/texts/Title';
import { useStyles, type Theme } from '@/theme';
import { FILTERS, type Filter } from '@/utils/search/filters';
import {
  FILTER_ROWS,
  filterTitle,
  type FilterAnchorId,
  type PillFilter,
} from '@/utils/search/searchFields';

import { useFilterContext } from '../state/FilterContext';
import { FilterSection } from './FilterSection';

interface Props {
  filter: PillFilter;
  /**
   * A missing value counts as "", which lights the pill that stands for no choice.
   */
  value?: string;
  /** "" takes the filter off. */
  onChoose: (value: string) => void;
}

/** One filter's values side by side. */
export const FilterPills = ({ filter, value = '', onChoose }: Props) => {
  const styles = useStyles(createStyles);
  // The defaults cover filters that define no choices or no label of their own for the empty pill.
  // Labels serve as React keys below, so they must be unique within a filter, the empty pill's
  // label included.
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

/** The section's pill bars, in one card. */
export const PillSection = ({
  anchor,
  children,
}: PropsWithChildren<{ anchor: FilterAnchorId }>) => {
  const { currentQueryParams, handleChange, onReset } = useFilterContext();
  // Keeps the order of FILTER_ROWS. An empty choices array is still truthy, so such a row would
  // show just its empty pill.
  const rows = FILTER_ROWS.filter(([, { section, choices }]) => section === anchor && choices);
  return (
    <FilterSection anchor={anchor}>
      {rows.map(([name]) => {
        // Filtering does not narrow the type of the name, so the cast does. An empty choice resets
        // the filter through onReset, while any other value is stored with handleChange.
        const filter = name as PillFilter;
        return (
          <Fragment key={filter}>
            <Title title={filterTitle(filter)} />
            <FilterPills
              filter={filter}
              value={currentQueryParams[filter]}
              onChoose={(value) => (value ? handleChange(filter, value) : onReset([filter]))}
            />
          </Fragment>
        );
      })}
      {children}
    </FilterSection>
  );
};

/**
 * Passes the empty value to handleChange like any other, where PillSection would call onReset.
 */
export const Condition = () => {
  const { currentQueryParams, handleChange } = useFilterContext();
  return (
    <FilterSection anchor="condition">
      <Title title={filterTitle('condition')} />
      <FilterPills
        filter="condition"
        value={currentQueryParams.condition}
        onChoose={(value) => handleChange('condition', value)}
      />
    </FilterSection>
  );
};

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    bar: { marginHorizontal: spacing.s12 },
    activePill: { backgroundColor: colors.selector.surface.selected },
    activeText: { color: colors.selector.text.selected, fontWeight: '700' },
  });
