/*
 * Takes an image search from the choice of photo source to the recognition answer, reporting each
 * step as an action to the shared image recognition context. selectMediaSource asks where the
 * photo comes from, and both answers run through pick, which dispatches the photo or the reason
 * there is none. Recognition does not follow by itself: the caller passes a photo to
 * performImageRecognition. Progress and failures are read from the returned state, not from return
 * values.
 */
import { useMemo, type Dispatch } from 'react';

import { showToast, ToastTypes } from '@/lib/toast';
import { showAlert } from '@/platform/alerts';
import { photos, type Photo } from '@/platform/photos';
import { getImageRecognition } from '@/queries/imageSearch';
import {
  ACTION_LABEL,
  DETAILED_PAGE,
  logImageSearchMediumSelection,
  type ImageSearchContext,
} from '@/utils/analytics';
import { LOGGER } from '@/utils/logging';
import { isRecord } from '@/utils/search/bodyParams';

import {
  ImageRecognitionActionType as Type,
  ImageRecognitionErrors,
  Source,
  useImageRecognitionContext,
  type ImageRecognitionAction,
  type ImageRecognitionError,
  type LocationInAppContext,
} from './ImageRecognitionProvider';

const TITLE = 'Image search with Prowly!';
const MESSAGE = 'Take a photo or choose from your library';
const Labels = {
  TAKE_PHOTO: 'Take photo',
  CHOOSE_FROM_LIBRARY: 'Choose from your library',
  CANCEL: 'Cancel',
} as const;

interface Options extends Partial<ImageSearchContext> {
  onTakePhoto?: () => void;
  onChooseFromLibrary?: () => void;
  onCancel?: () => void;
}

/** Gives a function that asks where the photo comes from. */
const createMediumSelectionAlert = ({
  onTakePhoto,
  onChooseFromLibrary,
  onCancel,
  page = DETAILED_PAGE.UNKNOWN,
  section,
  subsection,
}: Options = {}) => {
  // Acts only once logging has settled. The swallowed rejection keeps a failed log from blocking
  // the camera, the library or the cancel.
  const choose = (label: string, action?: () => void) => async () => {
    await logImageSearchMediumSelection({ label, page, section, subsection }).catch(() => {});
    action?.();
  };
  // Shared by the Cancel button and onDismiss, so closing the alert without a button is logged and
  // reported as a cancel too.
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

export const PROCESSING_FAILED =
  "Sorry, we're having trouble processing your image. Please try again.";
const CAMERA_REFUSED =
  'Camera permission is required to take photos. Please enable it in your device settings.';

/**
 * performImageRecognition refuses a photo without base64, so both pickers must ask for it.
 */
const COMMON_OPTIONS = { maxWidth: 1024, maxHeight: 1024, base64: true };
const LIBRARY_QUALITY = 0.5;

const createOperations = (
  dispatch: Dispatch<ImageRecognitionAction>,
  locationInAppContext: LocationInAppContext | null,
) => {
  // Records the source, then ends in AssetSuccess, RequestCancel or AssetError. Null, an empty
  // list and a photo without a uri all count as a cancel: for [] the first entry is undefined, so
  // RequestCancel goes out and no message is shown.
  const pick = async (
    source: (typeof Source)[keyof typeof Source],
    openPicker: () => Promise<Photo[] | null>,
  ) => {
    dispatch({ type: Type.MediaSourceSuccess, payload: source });
    try {
      const photo = (await openPicker())?.[0];
      if (photo?.uri) dispatch({ type: Type.AssetSuccess, payload: photo });
      else dispatch({ type: Type.RequestCancel });
    } catch (failure) {
      dispatch({ type: Type.AssetError, payload: failure });
      if (isRecord(failure) && failure.code === 'E_PERMISSION_MISSING') {
        showAlert('Permission Required', CAMERA_REFUSED);
      } else showToast({ type: ToastTypes.GENERIC_ERROR, text1: PROCESSING_FAILED });
    }
  };

  const handleOpenCamera = () =>
    pick(Source.Camera, () => photos.takePhoto({ ...COMMON_OPTIONS, saveToLibrary: true }));

  const handleOpenGallery = () =>
    pick(Source.PhotoLibrary, () =>
      photos.pickPhotos({ ...COMMON_OPTIONS, limit: 1, quality: LIBRARY_QUALITY }),
    );

  return {
    handleOpenCamera,
    handleOpenGallery,

    selectMediaSource: () => {
      // The location is spread first so that it cannot replace the handlers. Spreading null adds
      // nothing, and page then falls back to UNKNOWN.
      const show = createMediumSelectionAlert({
        ...locationInAppContext,
        onTakePhoto: handleOpenCamera,
        onChooseFromLibrary: handleOpenGallery,
        onCancel: () => dispatch({ type: Type.RequestCancel }),
      });
      dispatch({ type: Type.RequestMediaSource });
      show();
    },

    performImageRecognition: async (photo: Photo) => {
      const fail = (payload: ImageRecognitionError) =>
        dispatch({ type: Type.ImageRecognitionError, payload, photo });

      // Checked before RequestImageRecognition, so no request is announced for a photo that has no
      // data to send.
      if (!photo.base64) return fail(ImageRecognitionErrors.BASE_64_INVALID);
      dispatch({ type: Type.RequestImageRecognition });
      try {
        const answer = await getImageRecognition(photo.base64);
        // Thrown to reach the catch below: an empty answer is logged and ends as SERVER_ERROR,
        // while an answer without parameters ends as NOT_RECOGNIZED and is not logged.
        if (!answer) throw new Error('The answer is empty');
        if (!answer.parameters?.length) return fail(ImageRecognitionErrors.NOT_RECOGNIZED);
        dispatch({ type: Type.ImageRecognitionSuccess, payload: answer, photo });
      } catch (failure) {
        LOGGER.error('performImageRecognition | Error |', failure);
        fail(ImageRecognitionErrors.SERVER_ERROR);
      }
    },

    completeImageRecognition: () => dispatch({ type: Type.Complete }),
    resetImageRecognitionState: () => dispatch({ type: Type.ClearState }),
  };
};

/** The image search of the page around the caller, and what can be done with it. */
export const useImageRecognition = () => {
  const { state, dispatch } = useImageRecognitionContext();
  const { locationInAppContext } = state;
  // Keeps the functions' identity across other state changes; they are built anew when dispatch or
  // the location changes.
  const operations = useMemo(
    () => createOperations(dispatch, locationInAppContext),
    [dispatch, locationInAppContext],
  );
  return { state, ...operations };
};
