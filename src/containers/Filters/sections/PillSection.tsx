import { Fragment, type PropsWithChildren } from 'react';

import { Title } from '@/shared/components/texts/Title';

import { AnchorSection } from '../AnchorSection';
import type { FilterAnchorId } from '../filterAnchors';
import { useFilterContext } from '../state/FilterContext';
import { FilterPills } from './FilterPills';
import { FILTER_PILLS, type PillFilter } from './filterPills';
import { FilterSection } from './FilterSection';

interface Props extends PropsWithChildren {
  anchor: FilterAnchorId;
  filters: readonly PillFilter[];
}

/** One or more pill bars in a card of the filters screen. */
export const PillSection = ({ anchor, filters, children }: Props) => {
  const { currentQueryParams, handleChange, onReset } = useFilterContext();
  return (
    <AnchorSection anchor={anchor}>
      <FilterSection>
        {filters.map((filter) => (
          <Fragment key={filter}>
            <Title title={FILTER_PILLS[filter].title} />
            <FilterPills
              filter={filter}
              value={currentQueryParams[filter]}
              onChoose={(value) => (value ? handleChange(filter, value) : onReset([filter]))}
            />
          </Fragment>
        ))}
        {children}
      </FilterSection>
    </AnchorSection>
  );
};
