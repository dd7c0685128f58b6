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
  const { zip = '', distance } = currentQueryParams;
  const permissions = useAppSelector(({ app }) => app.permissions.location);
  const { enabled, available } = permissions;
  // The wish stays while the device may not tell where it is: a saved search then has its own place.
  const hasPlace = (enabled && available) || look.showLocationToggle === false;
  const isNearUser = currentQueryParams.useCurrentLocation === true && hasPlace;
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  const handleDistance = useCallback(
    ({ low }: SliderRange) => handleChange('distance', low),
    [handleChange],
  );
  const leaveNamedPlace = () => {
    for (const field of ['city', 'state'] as const) handleChange(field, '');
  };
  const handleZip = (text: string) => {
    if (text === zip) return;
    leaveNamedPlace();
    handleChange('zip', text);
    if (text) handleChange('useCurrentLocation', false);
  };
  // Half a zip code is no place yet: it counts only when typing has ended with it.
  const handleTyping = (text: string) => handleZip(text.length === ZIP_CODE_LENGTH ? text : '');

  const toggleUseLocation = () => {
    // The search may have come with a place of its own, which no control here shows.
    if (isNearUser) for (const field of ['lat', 'lon'] as const) handleChange(field, '');
    else leaveNamedPlace();
    handleChange('useCurrentLocation', !isNearUser);
  };

  return (
    <Location
      {...look}
      useCurrentLocation={isNearUser}
      toggleUseLocation={toggleUseLocation}
      locationPermissions={permissions}
      zip={zip}
      onChangeZipCode={handleTyping}
      onEndEditingZipCode={handleZip}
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
