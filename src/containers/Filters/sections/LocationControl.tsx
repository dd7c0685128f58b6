/*
 * Translates between the search's fields and the Location controls. It works out whether the
 * search is centred on the device, and turns a typed zip code or a press of the switch into a
 * series of handleChange calls, so that the old place is removed whenever a new one is chosen.
 * LocationSection connects it to the filter context.
 */
import { useCallback } from 'react';

import { Measurements } from '@/constants/units';
import { useAppSelector } from '@/store/hooks';
import { PLACE_FIELDS } from '@/utils/search/searchFields';

import type { SliderRange } from '../sliders/sliderState';
import { useFilterContext } from '../state/FilterContext';
import type { FilterControlProps } from '../state/types';
import { FilterSection } from './FilterSection';
import { Location, ZIP_CODE } from './Location';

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
  // "Near me" needs the device's location, except in a saved search, which stores a position.
  const hasPlace = (enabled && available) || look.showLocationToggle === false;
  // An unset useCurrentLocation counts as off, and so does a true one while the device has no
  // usable location and the switch is offered.
  const isNearUser = currentQueryParams.useCurrentLocation === true && hasPlace;
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  // The slider has a single thumb, whose value arrives as low.
  const handleDistance = useCallback(
    ({ low }: SliderRange) => handleChange('distance', low),
    [handleChange],
  );
  const leaveNamedPlace = () => {
    for (const field of PLACE_FIELDS) handleChange(field, '');
  };
  const handleZip = (text: string) => {
    // An incomplete zip code is treated as empty.
    const typed = ZIP_CODE.test(text) ? text : '';
    // Nothing is touched while the stored value stays the same. With no zip code stored, "3" to
    // "3310" all count as "" and leave a named place alone; "33109" then replaces it. The switch's
    // own call with "" also ends here if no zip code was set.
    if (typed === zip) return;
    leaveNamedPlace();
    handleChange('zip', typed);
    // Only a complete code turns the position off; emptying the field leaves that setting as it
    // was.
    if (typed) handleChange('useCurrentLocation', false);
  };

  // Location calls this right after emptying the zip code. isNearUser still has the value from the
  // last render, so the branch and the new setting agree.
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
      onChangeZipCode={handleZip}
      distance={distance}
      unitDistance={Measurements.distance[distanceUnit]}
      onChangeDistance={handleDistance}
      setLockedScroll={setLockedScroll}
    />
  );
};

/**
 * A saved search gets no switch, which also makes LocationControl accept its position without the
 * device's permission.
 */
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
