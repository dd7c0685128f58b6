/*
 * Builds one card with a titled pill bar for each filter of a section that has fixed choices,
 * followed by any children. Choosing a value stores it in the shared search, and the empty pill
 * resets that filter.
 */
import { Fragment, type PropsWithChildren } from 'react';

import { Title } from '@/shared/components/texts/Title';
import { FILTER_ROWS, type FilterAnchorId, type PillFilter } from '@/utils/search/searchFields';

import { useFilterContext } from '../state/FilterContext';
import { FilterPills } from './FilterPills';
import { FilterSection } from './FilterSection';

/** The section's pill bars, in one card. */
export const PillSection = ({
  anchor,
  children,
}: PropsWithChildren<{ anchor: FilterAnchorId }>) => {
  const { currentQueryParams, handleChange, onReset } = useFilterContext();
  // Rows of other sections or without choices drop out. A row's title falls back to its label,
  // then to "".
  const rows = FILTER_ROWS.filter(([, { section, choices }]) => section === anchor && choices);
  return (
    <FilterSection anchor={anchor}>
      {rows.map(([name, { label = '', title = label }]) => {
        const filter = name as PillFilter;
        return (
          <Fragment key={filter}>
            <Title title={title} />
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
