/*
 * Shows the frame of the filter screen twice, plain and while a saved search is edited, with no
 * real search behind it. Frame builds the FilterContext value by hand from local state, fixed
 * values and empty handlers, and the header, sections and buttons are placed inside that context.
 * Each Frame has its own state, so a change in one leaves the other alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContentContainer } from '@/containers/Filters/ContentContainer';
import { SavedSearchHeader, SearchHeader } from '@/containers/Filters/FiltersHeader';
import { SearchButtons } from '@/containers/Filters/SearchButtons';
import { Condition } from '@/containers/Filters/sections/FilterPills';
import { LocationSection } from '@/containers/Filters/sections/LocationControl';
import { SavedSearchName } from '@/containers/Filters/sections/SavedSearchName';
import { useDropDownOptions } from '@/containers/Filters/state/facetOptions';
import { FilterContext } from '@/containers/Filters/state/FilterContext';
import type { FilterState } from '@/containers/Filters/state/types';
import { useAnchorScroll } from '@/containers/Filters/useAnchorScroll';
import { legacyColors } from '@/theme';

import { Section, Specimen } from '../Specimen';

/**
 * Fills the callbacks that have no work to do here, such as going back, closing and starting the
 * search.
 */
const ignore = () => {};
/**
 * These flags stay false for good, because the context's setShowFilters is ignored.
 */
const CLOSED = {
  length: false,
  year: false,
  price: false,
  draft: false,
  beam: false,
  passengerCapacity: false,
};

const Frame = ({ isSavedSearch }: { isSavedSearch: boolean }) => {
  const [state, setState] = useState<FilterState>({ condition: 'used', zip: '33101' });
  const [lockedScroll, setLockedScroll] = useState(false);
  const { scrollViewRef, registerAnchorLayout } = useAnchorScroll({
    setDisplayAdvancedFilters: ignore,
  });
  // Called without facets, in line with the undefined facets in the context. The result is spread
  // first into the value, so a field written after it wins over one of the same name.
  const options = useDropDownOptions(undefined);

  return (
    <FilterContext
      value={{
        ...options,
        currentQueryParams: state,
        // Works from the latest state instead of the rendered one, so two changes in a row both
        // survive: setting zip and then condition keeps the new zip.
        handleChange: (field, value) => setState((before) => ({ ...before, [field]: value })),
        onReset: ignore,
        // Empties the state instead of restoring the start values, so "used" and 33101 are both
        // gone afterwards.
        resetSearch: () => setState({}),
        resetCount: 0,
        isNewSearch: false,
        search: { queryParams: {}, bodyParams: {} },
        currentCount: 1234,
        facetsLoading: false,
        facets: undefined,
        isSavedSearch,
        title: isSavedSearch ? 'Bay boats under fifty thousand' : 'Filters',
        handleBack: ignore,
        onBack: ignore,
        handleClose: ignore,
        showFilters: CLOSED,
        setShowFilters: ignore,
        displayAdvancedFilters: false,
        setDisplayAdvancedFilters: ignore,
        lockedScroll,
        setLockedScroll,
        scrollViewRef,
        registerAnchorLayout,
      }}
    >
      <View style={styles.screen}>
        {isSavedSearch ? <SavedSearchHeader /> : <SearchHeader />}
        <ContentContainer>
          {isSavedSearch && <SavedSearchName />}
          <LocationSection />
          <Condition />
        </ContentContainer>
        <SearchButtons handleClose={ignore} handleSearch={ignore} />
      </View>
    </FilterContext>
  );
};

export default function FilterScreen() {
  return (
    <Section title="Filter screen">
      <Specimen title="Frame with its simple sections">
        <Frame isSavedSearch={false} />
      </Specimen>
      <Specimen title="While a saved search is edited">
        <Frame isSavedSearch />
      </Specimen>
    </Section>
  );
}

/**
 * The page around it scrolls and so offers no height to fill, which is why the screen gets a fixed
 * one.
 */
const styles = StyleSheet.create({
  screen: { height: 480, marginHorizontal: -16, backgroundColor: legacyColors.main },
});
