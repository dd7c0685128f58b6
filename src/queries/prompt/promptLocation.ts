import type { NLPQueryParams } from './types';

/** A shorter name with a zip was typed; a longer one comes from a look-up of the zip. */
const LOOKED_UP_CITY_LENGTH = 6;

/** Keeps of the named places only what the search is to go by. */
export const sanitizeNlpLocation = (params: NLPQueryParams): NLPQueryParams => {
  const { city, state, subdivision, US_state, country, ...withoutCity } = params;
  const { zip, ...withoutPlace } = withoutCity;
  if (params.locationMode === true) return withoutPlace;
  return zip && (city?.length ?? 0) >= LOOKED_UP_CITY_LENGTH ? withoutCity : params;
};

export const resolveNlpLocationFlags = ({
  state,
  city,
  zip,
  country,
  locationMode,
}: NLPQueryParams): { hasExplicitLocation: boolean; wantsCurrentLocation: boolean } => {
  const hasExplicitLocation = Boolean(state || city?.length || zip || country?.trim());
  return {
    hasExplicitLocation,
    wantsCurrentLocation: locationMode === true && !hasExplicitLocation,
  };
};
