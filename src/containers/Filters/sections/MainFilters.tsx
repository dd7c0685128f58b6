/*
 * Lays out the leading filter sections: length, year, price, boat type and class, make, and model.
 * Values and option lists come from the filter context, and choices go back through its
 * handleChange, so the sections affect one another only through the shared search. Two parts are
 * conditional: the year picker is mounted while its section is open, and the model section while a
 * make is chosen.
 */
import { useCallback, useMemo } from 'react';
import { Pressable } from 'react-native';

import { filterTitle } from '@/utils/search/searchFields';
import { makeTypeAndClassOptions } from '@/utils/search/typeClass';

import { MakeModelDropdown } from '../pickers/MakeModelDropdown';
import { StatefulDropdown } from '../pickers/StatefulDropdown';
import { YearPicker } from '../pickers/YearPicker';
import { describeYears } from '../pickers/years';
import { RangeSection } from '../sliders/RangeSection';
import { useFilterContext } from '../state/FilterContext';
import { ExpandingSection, PickerSection } from './FilterSection';
import { PriceDropToggle } from './PriceDropToggle';

/** What most people filter by. */
export const MainFilters = () => {
  const {
    currentQueryParams,
    handleChange,
    onReset,
    showFilters,
    facets,
    facetsLoading,
    filterOptions,
  } = useFilterContext();
  // Make and model share the one field multiFacetedMakeModel, so both dropdowns below read and
  // write the same string.
  const { yearMin, yearMax, multiFacetedBoatTypeClass, multiFacetedMakeModel } = currentQueryParams;
  // The options are rebuilt only when the class facets change, not on each change of another
  // filter.
  const classes = useMemo(() => makeTypeAndClassOptions(facets?.class), [facets?.class]);
  // Fixes the field name for both dropdowns, so a model choice replaces the whole combined value.
  const chooseMakeModel = useCallback(
    (value: string) => handleChange('multiFacetedMakeModel', value),
    [handleChange],
  );

  // The inner Pressable around the year picker takes presses that would otherwise reach the
  // section's card and toggle it. Clearing the make also resets model, and the emptied
  // multiFacetedMakeModel removes the model section. The model dropdown has no clear handler of
  // its own.
  return (
    <>
      <RangeSection range="length" />
      <ExpandingSection
        anchor="year"
        title={filterTitle('year')}
        name="year"
        subTitle={describeYears(yearMin, yearMax)}
      >
        {showFilters.year && (
          // A press beside the pickers does not close them.
          <Pressable accessible={false} focusable={false}>
            <YearPicker currentQueryParams={currentQueryParams} handleChange={handleChange} />
          </Pressable>
        )}
      </ExpandingSection>
      <RangeSection range="price">
        <PriceDropToggle currentQueryParams={currentQueryParams} handleChange={handleChange} />
      </RangeSection>
      <PickerSection anchor="category_type">
        <StatefulDropdown
          popUpType="typeAndClass"
          title={filterTitle('multiFacetedBoatTypeClass')}
          value={multiFacetedBoatTypeClass}
          options={classes}
          loading={facetsLoading}
          onSelect={handleChange}
        />
      </PickerSection>
      <PickerSection anchor="make">
        <MakeModelDropdown
          title={filterTitle('multiFacetedMakeModel')}
          value={multiFacetedMakeModel}
          options={filterOptions.makeOptions}
          loading={facetsLoading}
          onSelect={chooseMakeModel}
          onClear={() => onReset(['multiFacetedMakeModel', 'model'])}
        />
      </PickerSection>
      {!!multiFacetedMakeModel && (
        <PickerSection anchor="model">
          <MakeModelDropdown
            isModel
            title={filterTitle('model')}
            value={multiFacetedMakeModel}
            options={filterOptions.modelOptions}
            autoFocus={false}
            loading={facetsLoading}
            onSelect={chooseMakeModel}
          />
        </PickerSection>
      )}
    </>
  );
};
