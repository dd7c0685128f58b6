import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { crashReports } from '@/platform/crashReports';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { showToast, ToastTypes } from '@/shared/lib/toast';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { backendMessage } from '@/utils/http';
import { locationDenied, locationUnavailable } from '@/utils/prompts';

type Place = { city?: string; state?: string; zipcode?: string };
type Whereabouts = { zipcode: string } | { lat: number; lon: number };

/** Null for a place that could not be found. */
const getUserLocation = async (params: Whereabouts): Promise<Place | null> => {
  try {
    const { data } = await http.get<Place>(API_ROUTES.LOCATION, { params });
    return data.city && data.state ? data : null;
  } catch (error) {
    const reason = backendMessage(error) ?? (error as Error).message;
    crashReports.recordError(new Error(`Error fetching user location: ${reason}`)).catch(() => {});
    return null;
  }
};

const isComplete = (zip: string) => zip.length === 5;

const placeQueryOptions = (zipcode: string) =>
  queryOptions({
    queryKey: ['place', zipcode],
    queryFn: () => getUserLocation({ zipcode }),
    enabled: isComplete(zipcode),
    staleTime: Infinity,
  });

/** A zip code, typed or found out from where the device is, and the place that it belongs to. */
export const useOnboardingLocation = (currentZipCode: string) => {
  const queryClient = useQueryClient();
  const position = useAppSelector(({ app }) => app.permissions.location);
  const [currentZip, setCurrentZip] = useState(currentZipCode);
  const { data: place } = useQuery(placeQueryOptions(currentZip));
  const { mutate: locate, reset } = useMutation({
    mutationFn: getUserLocation,
    networkMode: 'always',
  });

  const formatZipCode = (text: string) => {
    // What the user types goes before a position that is still being looked up.
    reset();
    setCurrentZip(text.replace(/\D/g, ''));
  };

  const showFound = (found: Place | null) => {
    if (found?.zipcode) {
      queryClient.setQueryData(placeQueryOptions(found.zipcode).queryKey, found);
      setCurrentZip(found.zipcode);
    } else {
      const text1 = 'Unable to find your location. Please enter your ZIP.';
      showToast({ type: ToastTypes.GENERIC_ERROR, text1 });
    }
  };

  const onUseMyLocation = () => {
    const { enabled, lat, long } = position;
    if (!enabled) locationDenied();
    else if (lat === '' || long === '') locationUnavailable();
    else locate({ lat, lon: long }, { onSuccess: showFound });
  };

  return {
    currentLocation: place ? `${place.city}, ${place.state}` : '',
    currentZip,
    isSubmitButtonVisible: isComplete(currentZip),
    formatZipCode,
    onUseMyLocation,
  };
};
