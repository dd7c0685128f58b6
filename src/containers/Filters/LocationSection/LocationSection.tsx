import { useCallback } from 'react';

import { Measurements } from '@/shared/constants/units';
import { useAppSelector } from '@/store/hooks';

import { AnchorSection, FilterAnchor } from '../anchors';
import { FilterSection } from '../FilterSection';
import { useFilterContext } from '../filterState';
import { Location } from '../Location';
import type { SliderRange } from '../SliderSelector';

const ZIP_CODE_LENGTH = 5;

export const LocationSection = () => {
  const { currentQueryParams, handleChange, isSavedSearch, setLockedScroll } = useFilterContext();
  const { useCurrentLocation = false, zip, distance } = currentQueryParams;
  const permissions = useAppSelector(({ app }) => app.permissions.location);
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  const handleDistance = useCallback(
    ({ low }: SliderRange) => handleChange('distance', low),
    [handleChange],
  );

  return (
    <AnchorSection anchor={FilterAnchor.LOCATION}>
      <FilterSection>
        <Location
          showLocationToggle={!isSavedSearch}
          useCurrentLocation={useCurrentLocation}
          toggleUseLocation={() => handleChange('useCurrentLocation', !useCurrentLocation)}
          locationPermissions={permissions}
          zip={zip}
          // A whole zip code counts at once, without a press on "done".
          onChangeZipCode={(text) => text.length === ZIP_CODE_LENGTH && handleChange('zip', text)}
          onEndEditingZipCode={(text) => handleChange('zip', text)}
          distance={distance}
          unitDistance={Measurements.distance[distanceUnit]}
          onChangeDistance={handleDistance}
          setLockedScroll={setLockedScroll}
        />
      </FilterSection>
    </AnchorSection>
  );
};
