/*
 * Logs the steps of an image search as modal actions. The exported functions choose an action type
 * and a label and hand them, with the place, to one helper that maps the place to the event's
 * parameter names. They return the promise of `logModalAction`, so a failed send reaches the
 * caller.
 */
import { ACTION_LABEL, ACTION_TYPE } from '@/constants/analytics';
import { logModalAction } from './events';

/** The place that the image search was opened from. */
export interface ImageSearchContext {
  page: string;
  section?: string;
  subsection?: string;
}

const logImageSearch = (
  type: string | undefined,
  label: string,
  { page, section, subsection }: ImageSearchContext,
) =>
  logModalAction({
    type,
    label,
    detailed_page_name: page,
    site_section: section,
    site_subsection: subsection,
  });

export const logImageSearchImageSubmission = (context: ImageSearchContext) =>
  logImageSearch(
    ACTION_TYPE.AI_IMAGE_SEARCH_IMAGE_PREVIEW,
    ACTION_LABEL.AI_IMAGE_SEARCH_IMAGE_SUBMISSION,
    context,
  );

/**
 * Has the same type as the image submission; only the label tells the two apart.
 */
export const logImageSearchTryAnotherPhoto = (context: ImageSearchContext) =>
  logImageSearch(
    ACTION_TYPE.AI_IMAGE_SEARCH_IMAGE_PREVIEW,
    ACTION_LABEL.AI_IMAGE_SEARCH_TRY_ANOTHER_PHOTO,
    context,
  );

export const logImageSearchTryAgain = (context: ImageSearchContext) =>
  logImageSearch(
    ACTION_TYPE.AI_IMAGE_SEARCH_COULD_NOT_IDENTIFY_BOAT,
    ACTION_LABEL.AI_IMAGE_SEARCH_TRY_AGAIN,
    context,
  );

/**
 * The choice itself is the label, such as 'take photo'.
 */
export const logImageSearchMediumSelection = (context: ImageSearchContext & { label: string }) =>
  logImageSearch(ACTION_TYPE.AI_IMAGE_SEARCH_SELECTION, context.label, context);

/**
 * The caller's type tells in which state the modal was closed; without it the event carries no
 * action_type.
 */
export const logImageSearchCloseModal = (context: ImageSearchContext & { type?: string }) =>
  logImageSearch(context.type, ACTION_LABEL.AI_IMAGE_SEARCH_CLOSE_MODAL, context);

export const logImageSearchLogModalOpen = (context: ImageSearchContext & { type: string }) =>
  logImageSearch(context.type, ACTION_LABEL.MODAL_OPEN, context);
