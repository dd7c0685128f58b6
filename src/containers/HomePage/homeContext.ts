import { DETAILED_PAGE, SITE_SECTION, SITE_SUBSECTION } from '@/shared/constants/analytics';

/** The home page in the events of the image search. */
export const HOME_CONTEXT = {
  page: DETAILED_PAGE.HOME_SCREEN,
  section: SITE_SECTION.HOME,
  subsection: SITE_SUBSECTION.HOME,
};
