/*
 * Looks up a city and state from a zip code or coordinates, and offers the zip variant as a cached
 * query. A failed request is reported and turned into null, so the query still succeeds and its
 * freshness rule has to tell a found place from a missing one.
 */
import { queryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { reportFailure } from '@/lib/reportFailure';
import { http } from '@/store';
import { readZip } from '@/utils/contactDetails';
import { backendMessage } from '@/utils/http';

export type Place = { city?: string; state?: string; zipcode?: string };
export type Whereabouts = { zipcode: string } | { lat: number; lon: number };

const ZIP_LENGTH = 5;

/** Null for a place that could not be found. */
export const getUserLocation = async (params: Whereabouts): Promise<Place | null> => {
  try {
    const { data } = await http.get<Place>(API_ROUTES.LOCATION, { params });
    // An answer that lacks city or state counts as not found, even when it holds a zip code.
    return data.city && data.state ? { ...data, zipcode: readZip(data.zipcode) } : null;
  } catch (error) {
    const reason = backendMessage(error) ?? (error as Error).message;
    reportFailure(`Error fetching user location: ${reason}`, error);
    return null;
  }
};

export const isCompleteZip = (zip: string): boolean => zip.length === ZIP_LENGTH;

/** The place that a zip code belongs to. */
export const placeQueryOptions = (zipcode: string) =>
  queryOptions({
    queryKey: ['place', zipcode],
    queryFn: () => getUserLocation({ zipcode }),
    enabled: isCompleteZip(zipcode),
    // A found place never goes stale; a null result is stale at once, so the next use asks again.
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });
