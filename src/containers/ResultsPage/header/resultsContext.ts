import { DETAILED_PAGE, SITE_SECTION, SITE_SUBSECTION } from '@/shared/constants/analytics';

/** The results page in the events of the image search. */
export const RESULTS_CONTEXT = {
  page: DETAILED_PAGE.SEARCH_RESULTS_SCREEN,
  section: SITE_SECTION.LISTINGS,
  subsection: SITE_SUBSECTION.BOAT_LISTINGS,
};
