import { useCallback, useEffect, useMemo, useRef } from 'react';
import type { ViewToken } from '@shopify/flash-list';

import { trackSpotlightAdViewport, type SpotlightAd } from '@/utils/ads';

export const VIEWABILITY_CONFIG = {
  itemVisiblePercentThreshold: 50,
  minimumViewTime: 0,
  waitForInteraction: false,
};

interface Options {
  spotlightAds: readonly SpotlightAd[];
  /** The ads are being fetched, for the first time or anew. */
  isFetching: boolean;
}

/** Reports the first view of a spotlight ad, once for each time that the ads were fetched. */
export const useSpotlightAdViews = ({ spotlightAds, isFetching }: Options) => {
  const adsById = useMemo(
    () => new Map(spotlightAds.map((ad) => [String(ad.id), ad])),
    [spotlightAds],
  );
  const adSet = [...adsById.keys()].sort((a, b) => a.localeCompare(b)).join();
  // Ads already cached when this list mounts count as viewed in an earlier list.
  const viewedSet = useRef(isFetching ? undefined : adSet);
  const latest = useRef({ adsById, adSet });

  useEffect(() => {
    latest.current = { adsById, adSet };
  });
  useEffect(() => {
    if (isFetching) viewedSet.current = undefined;
  }, [isFetching]);

  const handleViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: readonly Pick<ViewToken<SpotlightAd>, 'item'>[] }) => {
      const { adsById: ads, adSet: set } = latest.current;
      if (viewedSet.current === set) return;
      const seen = viewableItems.find(({ item }) => ads.has(String(item.id)));
      const ad = seen && ads.get(String(seen.item.id));
      if (!ad) return;
      viewedSet.current = set;
      void trackSpotlightAdViewport(ad);
    },
    [],
  );
  return { adsById, handleViewableItemsChanged };
};
