/*
 * Logs the press of an image search button, asks for the photo source, then logs that the question
 * was opened, all under the same page and section.
 */
import { useOneAtATime } from '@/lib/useOneAtATime';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  logImageSearchMediumSelection,
  logInternalLink,
} from '@/utils/analytics';

import type { LocationInAppContext } from './ImageRecognitionProvider';
import { useImageRecognition } from './useImageRecognition';

/** What a camera button of the given page does. */
export const useStartImageSearch = ({ page, section, subsection }: LocationInAppContext) => {
  const { selectMediaSource } = useImageRecognition();

  return useOneAtATime(async () => {
    await logInternalLink({
      action_label: ACTION_LABEL.AI_IMAGE_SEARCH,
      action_type: ACTION_TYPE.AI_IMAGE_SEARCH_BUTTON_PRESS,
      detailed_page_name: page,
      site_section: section,
      site_subsection: subsection,
    }).catch(() => {});
    // Comes after the press is logged, so the events keep their order; a failed log is swallowed
    // and does not stop the question.
    selectMediaSource();
    const label = ACTION_LABEL.MODAL_OPEN;
    await logImageSearchMediumSelection({ label, page, section, subsection }).catch(() => {});
  });
};
