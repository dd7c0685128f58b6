import { useCallback } from 'react';

import { Measurements } from '@/shared/constants/units';
import { useAppSelector } from '@/store/hooks';

import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';
import type { FilterControlProps } from '../state/types';
import { FilterSection } from './FilterSection';
import { Location } from './Location';

const ZIP_CODE_LENGTH = 5;

interface Props extends FilterControlProps {
  showLocationToggle?: boolean;
  displayTitle?: boolean;
}

/** Where the search looks, and how far around. */
export const LocationControl = ({
  currentQueryParams,
  handleChange,
  setLockedScroll,
  ...look
}: Props) => {
  const { useCurrentLocation = false, zip, distance } = currentQueryParams;
  const permissions = useAppSelector(({ app }) => app.permissions.location);
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  const handleDistance = useCallback(
    ({ low }: SliderRange) => handleChange('distance', low),
    [handleChange],
  );
  // Half a zip code is no place yet: it counts only when typing has ended with it.
  const handleTyping = (text: string) =>
    handleChange('zip', text.length === ZIP_CODE_LENGTH ? text : '');

  const toggleUseLocation = () => {
    // The search may have come with a place of its own, which no control here shows.
    const itsPlace = useCurrentLocation ? (['lat', 'lon'] as const) : (['city', 'state'] as const);
    for (const field of itsPlace) handleChange(field, '');
    handleChange('useCurrentLocation', !useCurrentLocation);
  };

  return (
    <Location
      {...look}
      useCurrentLocation={useCurrentLocation}
      toggleUseLocation={toggleUseLocation}
      locationPermissions={permissions}
      zip={zip}
      onChangeZipCode={handleTyping}
      onEndEditingZipCode={(text) => handleChange('zip', text)}
      distance={distance}
      unitDistance={Measurements.distance[distanceUnit]}
      onChangeDistance={handleDistance}
      setLockedScroll={setLockedScroll}
    />
  );
};

export const LocationSection = () => {
  const { currentQueryParams, handleChange, isSavedSearch, setLockedScroll } = useFilterContext();
  return (
    <FilterSection anchor="location">
      <LocationControl
        showLocationToggle={!isSavedSearch}
        currentQueryParams={currentQueryParams}
        handleChange={handleChange}
        setLockedScroll={setLockedScroll}
      />
    </FilterSection>
  );
};
