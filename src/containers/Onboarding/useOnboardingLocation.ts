import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { crashReports } from '@/platform/crashReports';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { backendMessage } from '@/utils/http';
import { locationDenied, locationUnavailable } from '@/utils/prompts';

type Place = { city?: string; state?: string; zipcode?: string };
type Whereabouts = { zipcode: string } | { lat: number; lon: number };

export const getUserLocation = async (params: Whereabouts): Promise<Place | null> => {
  try {
    return (await http.get<Place>(API_ROUTES.LOCATION, { params })).data;
  } catch (error) {
    const reason = backendMessage(error) ?? (error as Error).message;
    crashReports.recordError(new Error(`Error fetching user location: ${reason}`)).catch(() => {});
    return null;
  }
};

const isComplete = (zip: string) => zip.length === 5;

/** A zip code, typed or found out from where the device is, and the place that it belongs to. */
export const useOnboardingLocation = (currentZipCode: string) => {
  const position = useAppSelector(({ app }) => app.permissions.location);
  const [currentZip, setCurrentZip] = useState(currentZipCode);
  const [currentLocation, setCurrentLocation] = useState('');
  // An answer about a zip that was edited since, or from before a newer question, is dropped.
  const latestQuestion = useRef(0);

  const lookUp = async (whereabouts: Whereabouts) => {
    const question = ++latestQuestion.current;
    const place = await getUserLocation(whereabouts);
    if (question !== latestQuestion.current || !place?.city || !place.state) return;
    setCurrentLocation(`${place.city}, ${place.state}`);
    setCurrentZip(place.zipcode ?? '');
  };

  const formatZipCode = (text: string) => {
    const zip = text.replace(/\D/g, '');
    latestQuestion.current += 1;
    setCurrentZip(zip);
    setCurrentLocation('');
    if (isComplete(zip)) void lookUp({ zipcode: zip });
  };

  const showStoredPlace = useEffectEvent(() => {
    if (isComplete(currentZip)) void lookUp({ zipcode: currentZip });
  });
  useEffect(() => showStoredPlace(), []);

  const onUseMyLocation = () => {
    const { enabled, lat, long } = position;
    if (!enabled) return locationDenied();
    if (lat === '' || long === '') return locationUnavailable();
    void lookUp({ lat, lon: long });
  };

  return {
    currentLocation,
    currentZip,
    isSubmitButtonVisible: isComplete(currentZip),
    formatZipCode,
    onUseMyLocation,
  };
};
