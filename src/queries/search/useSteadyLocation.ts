import { useState } from 'react';

import type { LocationPermissionState } from '@/shared/slices/app/types';
import { useAppSelector } from '@/store/hooks';

/** About a mile. */
const NEAR_DEGREES = 0.015;

const isFarFrom = (one: LocationPermissionState, other: LocationPermissionState): boolean => {
  if (one.enabled !== other.enabled || one.available !== other.available) return true;
  if (one.lat === '' || other.lat === '') return one.lat !== other.lat;
  const distance = Math.max(
    Math.abs(one.lat - other.lat),
    Math.abs(Number(one.long) - Number(other.long)),
  );
  return distance > NEAR_DEGREES;
};

/**
 * Where the user searches from. The device finds itself anew whenever the app comes back, a few
 * steps off each time: that must not turn the list the user was reading into another search.
 */
export const useSteadyLocation = (): LocationPermissionState => {
  const location = useAppSelector(({ app }) => app.permissions.location);
  const [steady, setSteady] = useState(location);
  if (location === steady || !isFarFrom(location, steady)) return steady;
  setSteady(location);
  return location;
};
