/*
 * Shows the filter pickers on facets from a query and on local state. The query runs with the
 * default search plus the settings and the location permission from the store; it supplies types,
 * makes, models and hull shapes, while ages, countries and materials are fixed lists. Choices are
 * kept in useState strings and handed back to the pickers as value, so picking something here does
 * not change the search.
 */
import { useMemo, useState } from 'react';

import { Dropdown } from '@/components/pickers/Dropdown';
import { FilterSelectOption } from '@/containers/Filters/pickers/FilterSelectOption';
import { MakeModelDropdown } from '@/containers/Filters/pickers/MakeModelDropdown';
import { MultiSelectFilter } from '@/containers/Filters/pickers/MultiSelectFilter';
import { StatefulDropdown } from '@/containers/Filters/pickers/StatefulDropdown';
import { Location } from '@/containers/Filters/sections/Location';
import { useFacets } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { makeTypeAndClassOptions } from '@/utils/search/typeClass';

import { Section, Specimen } from '../Specimen';

/**
 * Stands outside the component so that it stays the same object between renders. The choices below
 * never enter it, so the facets remain those of the default search.
 */
const SEARCH = { queryParams: DEFAULT_SEARCH_PARAMS };
/**
 * Out of order, and chosen so that the kind of sorting shows: as text they would come out as 1,
 * 10, 20, 5, as numbers 1, 5, 10, 20.
 */
const AGES = ['20', '5', '1', '10'];
/**
 * The keys become the Dropdown's options and the whole object its dictionary, so no option lacks
 * an entry.
 */
const COUNTRIES = { US: 'United States', CA: 'Canada', FR: 'France', GB: 'United Kingdom' };
const MATERIALS = ['Aluminum', 'Fiberglass', 'Steel', 'Wood', 'Other'];

export default function FilterPickers() {
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  const { data, isLoading: loading } = useFacets({ search: SEARCH, settings, location });
  // Until the facets arrive the lists are empty, so the pickers can render at once. The class
  // facet has no default, so makeTypeAndClassOptions must cope with undefined.
  const { class: classes, make = [], makeModel = [], hullShape = [] } = data?.facets ?? {};
  // Rebuilt when the class facet changes, so a choice made elsewhere on the page leaves the
  // options array as it was.
  const types = useMemo(() => makeTypeAndClassOptions(classes), [classes]);
  const makes = useMemo(() => make.map(({ value }) => value), [make]);

  const [typeClass, setTypeClass] = useState('');
  // Make and model share this one string: both dropdowns read and write it. The model dropdown is
  // mounted only while it is not empty, so clearing the make also removes the models.
  const [makeModels, setMakeModels] = useState('');
  const [material, setMaterial] = useState('');
  // Its options are the headings of the hull shape facet; an entry without a heading turns into an
  // empty array, which flatMap drops.
  const [shape, setShape] = useState('');
  const [age, setAge] = useState('');
  const [country, setCountry] = useState('');
  // The Location sample is given its permission as enabled and available, whatever the store says;
  // the stored permission goes to useFacets.
  const [usesPosition, setUsesPosition] = useState(true);
  const [zip, setZip] = useState('');
  // Kept as text. The change arrives as a range, of which low is taken, because a distance has a
  // single value.
  const [distance, setDistance] = useState('200');

  return (
    <Section title="Filter pickers">
      <Specimen title="Location: on the device's position">
        <Location
          useCurrentLocation={usesPosition}
          toggleUseLocation={() => setUsesPosition(!usesPosition)}
          locationPermissions={{ enabled: true, available: true }}
          zip={zip}
          onChangeZipCode={setZip}
          distance={distance}
          unitDistance="Miles"
          onChangeDistance={({ low }) => setDistance(low)}
        />
      </Specimen>
      <Specimen title="StatefulDropdown: types and classes, numbers, loading, one option">
        <StatefulDropdown
          popUpType="typeAndClass"
          title="Category & Type"
          options={types}
          value={typeClass}
          loading={loading}
          onSelect={(_, value) => setTypeClass(value)}
        />
        <StatefulDropdown title="Age" sortInteger options={AGES} value={age} onSelect={setAge} />
        <StatefulDropdown title="Engine" loading options={[]} onSelect={setAge} />
        <StatefulDropdown title="Condition" options={['New']} onSelect={setAge} />
      </Specimen>
      <Specimen title="MakeModelDropdown: makes, then models">
        <MakeModelDropdown
          title="Make"
          options={makes}
          value={makeModels}
          loading={loading}
          onSelect={setMakeModels}
          onClear={() => setMakeModels('')}
        />
        {makeModels !== '' && (
          <MakeModelDropdown
            isModel
            title="Model"
            autoFocus={false}
            options={makeModel}
            value={makeModels}
            onSelect={setMakeModels}
          />
        )}
      </Specimen>
      <Specimen title="MultiSelectFilter">
        <MultiSelectFilter
          title="Hull Type"
          searchPlaceholder="Search hull types"
          options={hullShape.flatMap(({ heading }) => heading ?? [])}
          value={shape}
          loading={loading}
          onSelect={setShape}
        />
      </Specimen>
      <Specimen title="FilterSelectOption: several, loading, without a choice">
        <FilterSelectOption
          title="Hull Material"
          singleSelect={false}
          options={MATERIALS}
          value={material}
          onSelect={setMaterial}
        />
        <FilterSelectOption title="Fuel" loading onSelect={setMaterial} />
        <FilterSelectOption title="Keel" onSelect={setMaterial} />
      </Specimen>
      <Specimen title="Dropdown: with a dictionary, without options">
        <Dropdown
          title="Country"
          required
          dontSort
          options={Object.keys(COUNTRIES)}
          dictionary={COUNTRIES}
          value={country}
          onSelect={setCountry}
        />
        <Dropdown title="State" options={[]} value="" onSelect={setCountry} />
      </Specimen>
    </Section>
  );
}
