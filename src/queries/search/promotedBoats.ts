import type { SpotlightAd } from '@/utils/ads';
import type { ListingSummary } from '@/utils/boats/types';

import { useSearch, type SearchPages, type UseSearchArgs } from './search';

const selectSponsoredBoats = ({ pages }: SearchPages): ListingSummary[] =>
  (pages[0]?.sponsoredBoats ?? []).map((boat) => ({ ...boat, sponsored: true }));

const selectSpotlightAds = ({ pages }: SearchPages): SpotlightAd[] => pages[0]?.spotlightAds ?? [];

const NONE: never[] = [];

/** The sponsored listings of a search; given the list's own arguments, they cost no request. */
export const useSponsoredBoats = (args: UseSearchArgs) => {
  const { data = NONE } = useSearch<ListingSummary[]>({ ...args, select: selectSponsoredBoats });
  return { data };
};

/** The ads of a search; given the list's own arguments, they cost no request. */
export const useSpotlightAdBoats = (args: UseSearchArgs) => {
  const { data = NONE } = useSearch<SpotlightAd[]>({ ...args, select: selectSpotlightAds });
  return { data };
};
