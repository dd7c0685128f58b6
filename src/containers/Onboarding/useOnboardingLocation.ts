import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { showToast, ToastTypes } from '@/lib/toast';
import {
  getUserLocation,
  isCompleteZip,
  placeQueryOptions,
  type Place,
  type Whereabouts,
} from '@/queries/place';
import { useAppSelector } from '@/store/hooks';
import { locationService, type Coordinates } from '@/store/slices/app';
import { locationDenied, locationUnavailable } from '@/utils/prompts';

/** Where the device is, unless it cannot tell. */
const findDevice = async ({ lat, long }: Coordinates): Promise<Whereabouts | undefined> => {
  if (lat !== '' && long !== '') return { lat, lon: long };
  const found = await locationService.getCurrentLocation();
  return found && { lat: found.latitude, lon: found.longitude };
};

/** A zip code, typed or found out from where the device is, and the place that it belongs to. */
export const useOnboardingLocation = (currentZipCode: string) => {
  const queryClient = useQueryClient();
  const position = useAppSelector(({ app }) => app.permissions.location);
  const [currentZip, setCurrentZip] = useState(currentZipCode);
  const { data: place } = useQuery(placeQueryOptions(currentZip));
  const {
    mutate: locate,
    isPending: isLocating,
    reset,
  } = useMutation({
    mutationFn: async () => {
      const here = await findDevice(position);
      return here && getUserLocation(here);
    },
    networkMode: 'always',
  });

  const formatZipCode = (text: string) => {
    // Typing discards a location lookup that is still running.
    reset();
    setCurrentZip(text.replace(/\D/g, ''));
  };

  const showFound = (found: Place | null | undefined) => {
    if (found === undefined) {
      locationUnavailable();
    } else if (found?.zipcode) {
      queryClient.setQueryData(placeQueryOptions(found.zipcode).queryKey, found);
      setCurrentZip(found.zipcode);
    } else {
      const text1 = 'Unable to find your location. Please enter your ZIP.';
      showToast({ type: ToastTypes.GENERIC_ERROR, text1 });
    }
  };

  const onUseMyLocation = () => {
    // The permission counts as denied only after the user has been asked for it.
    if (position.initialized && !position.enabled) locationDenied();
    else locate(undefined, { onSuccess: showFound });
  };

  return {
    currentLocation: place ? `${place.city}, ${place.state}` : '',
    currentZip,
    isLocating,
    isSubmitButtonVisible: isCompleteZip(currentZip),
    formatZipCode,
    onUseMyLocation,
  };
};
