/*
 * Builds a function that opens an alert with two photo sources and a cancel button. Each choice is
 * logged with the page it was made on, and the matching callback runs after that.
 */
import { showAlert } from '@/platform/alerts';
import {
  ACTION_LABEL,
  DETAILED_PAGE,
  logImageSearchMediumSelection,
  type ImageSearchContext,
} from '@/utils/analytics';

export const TITLE = 'Image search with Prowly!';
export const MESSAGE = 'Take a photo or choose from your library';
export const Labels = {
  TAKE_PHOTO: 'Take photo',
  CHOOSE_FROM_LIBRARY: 'Choose from your library',
  CANCEL: 'Cancel',
} as const;

/**
 * A choice without a callback is still logged and then does nothing more.
 */
interface Options extends Partial<ImageSearchContext> {
  onTakePhoto?: () => void;
  onChooseFromLibrary?: () => void;
  onCancel?: () => void;
}

/** Gives a function that asks where the photo comes from. */
export const createMediumSelectionAlert = ({
  onTakePhoto,
  onChooseFromLibrary,
  onCancel,
  page = DETAILED_PAGE.UNKNOWN,
  section,
  subsection,
}: Options = {}) => {
  // Makes the handler for one choice. The action starts once the log call has settled, and a
  // rejected one is swallowed, so failed logging does not cost the user the choice.
  const choose = (label: string, action?: () => void) => async () => {
    await logImageSearchMediumSelection({ label, page, section, subsection }).catch(() => {});
    action?.();
  };
  // Shared by the Cancel button and the dismissal of the alert, so both ways out are logged and
  // handled alike.
  const cancel = choose(ACTION_LABEL.AI_IMAGE_SEARCH_CANCEL, onCancel);

  return () =>
    showAlert(
      TITLE,
      MESSAGE,
      [
        {
          text: Labels.TAKE_PHOTO,
          onPress: choose(ACTION_LABEL.AI_IMAGE_SEARCH_TAKE_PHOTO, onTakePhoto),
        },
        {
          text: Labels.CHOOSE_FROM_LIBRARY,
          onPress: choose(ACTION_LABEL.AI_IMAGE_SEARCH_CHOOSE_FROM_LIBRARY, onChooseFromLibrary),
        },
        { text: Labels.CANCEL, style: 'cancel', onPress: cancel },
      ],
      { cancelable: true, onDismiss: cancel },
    );
};
