/*
 * Shows the home feed's boats near the user, up to MAX_BOATS, while the current search has a zip
 * or uses the current location. The handler for more replaces that search with the defaults plus a
 * place, then opens the results tab.
 */
import { useMemo } from 'react';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { setSearchQueryAndClearBodyParams } from '@/shared/slices/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { MAX_BOATS } from '@/utils/boats/cards';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { useHomeData } from './homeData';

/** Boats near the user, while the current search is about a place. */
export const useBoatsNearYou = () => {
  const dispatch = useAppDispatch();
  const { data } = useHomeData();
  const zip = useAppSelector(({ search }) => search.queryParams.zip);
  const useCurrentLocation = useAppSelector(({ search }) => search.useCurrentLocation);
  const { lat, long } = useAppSelector(({ app }) => app.permissions.location);
  const isWanted = Boolean(useCurrentLocation || zip);

  const boatsNearYou = useMemo(
    () => (isWanted ? (data?.boatsNearYou ?? []).slice(0, MAX_BOATS) : []),
    [data, isWanted],
  );

  const onViewMoreNearBoats = () => {
    const position = lat && long ? { lat: String(lat), lon: String(long) } : {};
    // A zip wins over the device's position: with both known, only the zip is sent. With neither,
    // the place is empty and the defaults stand alone.
    const place = zip ? { zip } : position;
    dispatch(setSearchQueryAndClearBodyParams({ ...DEFAULT_SEARCH_PARAMS, ...place }));
    navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS });
  };

  return { boatsNearYou, onViewMoreNearBoats };
};
