/*
 * Connects the Location view to the filter params and the store. Zip, distance and the use of the
 * current location come from the params and go back through handleChange; the location permission
 * and the distance unit come from the store. The remaining props only affect the look and are
 * passed through.
 */
import { useCallback } from 'react';

import { Measurements } from '@/shared/constants/units';
import { useAppSelector } from '@/store/hooks';

import type { FilterControlProps } from '../filterState';
import { Location } from '../Location';
import type { SliderRange } from '../SliderSelector';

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
  // A whole zip code, or none, counts at once; one that breaks off counts when typing has ended.
  const handleTyping = (text: string) => {
    // While 33101 is typed, '3' to '3310' are held back and the fifth digit passes the zip on. If
    // typing stops at '331', onEndEditingZipCode passes that on.
    if (text === '' || text.length === ZIP_CODE_LENGTH) handleChange('zip', text);
  };

  return (
    <Location
      {...look}
      useCurrentLocation={useCurrentLocation}
      toggleUseLocation={() => handleChange('useCurrentLocation', !useCurrentLocation)}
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
