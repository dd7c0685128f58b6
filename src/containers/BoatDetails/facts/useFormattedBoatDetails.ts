/*
 * Formats the long parts of a boat record for display and recomputes them only when the record or
 * the user's unit settings change. Missing parts become an empty string or list, so callers need
 * no null checks for them.
 */
import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import {
  formatBoatDetails,
  formatBoatEngines,
  formatBoatLocation,
  formatBoatRatings,
} from '@/utils/boats/details';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

/**
 * Compared with the section's title exactly; the section that matches is left out of the details.
 */
const SELLER_SECTION = 'Seller Info';

/** The listing's long information as texts, in the user's units. */
export const useFormattedBoatDetails = (boat: BoatDetailsApiRecord) => {
  const units = useAppSelector(({ settings }) => settings.settings);

  return useMemo(
    () => ({
      rating: formatBoatRatings(boat),
      description: boat.description ?? '',
      boatLocationDescription: formatBoatLocation(boat),
      engines: formatBoatEngines(boat.engines, units) ?? [],
      details: formatBoatDetails(
        boat.details?.filter(({ section }) => section !== SELLER_SECTION) ?? [],
        units,
      ),
    }),
    [boat, units],
  );
};
