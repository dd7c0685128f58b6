import { DETAILED_PAGE, SITE_SECTION, SITE_SUBSECTION } from '@/utils/analytics';

/** The pages with a camera button, as the events of the image search name them. */
export const STARTING_PAGES = {
  home: {
    page: DETAILED_PAGE.HOME_SCREEN,
    section: SITE_SECTION.HOME,
    subsection: SITE_SUBSECTION.HOME,
  },
  results: {
    page: DETAILED_PAGE.SEARCH_RESULTS_SCREEN,
    section: SITE_SECTION.LISTINGS,
    subsection: SITE_SUBSECTION.BOAT_LISTINGS,
  },
};
