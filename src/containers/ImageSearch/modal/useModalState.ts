/*
 * Translates the shared image search state into what the dialog needs: whether it is visible,
 * which view and title it has, and what its buttons do. The one thing it remembers itself is the
 * photo whose dialog was closed. Each handler logs its event first and acts afterwards, and a
 * failed log is ignored so that it can't block the action. Opening events are logged from an
 * effect, for each state the dialog shows that has an analytics type.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useOneAtATime } from '@/lib/useOneAtATime';
import type { Photo } from '@/platform/photos';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logImageSearchCloseModal,
  logImageSearchImageSubmission,
  logImageSearchLogModalOpen,
  logImageSearchTryAgain,
  logImageSearchTryAnotherPhoto,
} from '@/utils/analytics';

import { ImageRecognitionErrors, type ImageRecognitionState } from '../ImageRecognitionProvider';
import { useImageRecognition } from '../useImageRecognition';

/**
 * The members are told apart by value and their order has no meaning. Which one applies is settled
 * by the tests in getModalState.
 */
export enum ModalState {
  INITIAL,
  LOADING,
  ASSET_LOADED,
  ERROR,
  SUCCESS,
  REDIRECT,
  NOT_RECOGNIZED,
}

const getModalState = ({
  asset,
  assetData,
  isLoading,
  error,
  completed,
}: ImageRecognitionState): ModalState => {
  // Errors come first because a failed search still has its photo, which would otherwise read as
  // ASSET_LOADED. With a photo and no error, isLoading gives LOADING, then the arrival of
  // assetData gives SUCCESS, and completed gives REDIRECT.
  if (error === ImageRecognitionErrors.NOT_RECOGNIZED) return ModalState.NOT_RECOGNIZED;
  if (error) return ModalState.ERROR;
  if (completed) return ModalState.REDIRECT;
  if (!asset) return ModalState.INITIAL;
  if (isLoading) return ModalState.LOADING;
  return assetData ? ModalState.SUCCESS : ModalState.ASSET_LOADED;
};

/** The title of each state, and the `action_type` of its events. */
const MODAL_STATES: Record<ModalState, { header?: string; actionType?: string }> = {
  [ModalState.INITIAL]: {},
  [ModalState.LOADING]: {
    header: 'Image Preview',
    actionType: ACTION_TYPE.AI_IMAGE_SEARCH_INTERSTITIAL_LOADER,
  },
  [ModalState.ASSET_LOADED]: {
    header: 'Image Preview',
    actionType: ACTION_TYPE.AI_IMAGE_SEARCH_IMAGE_PREVIEW,
  },
  [ModalState.ERROR]: {
    header: 'Upload Error',
    actionType: ACTION_TYPE.AI_IMAGE_SEARCH_UPLOAD_ERROR,
  },
  [ModalState.SUCCESS]: { header: 'Match Found' },
  [ModalState.REDIRECT]: {},
  [ModalState.NOT_RECOGNIZED]: {
    header: "Couldn't Identify the Boat",
    actionType: ACTION_TYPE.AI_IMAGE_SEARCH_COULD_NOT_IDENTIFY_BOAT,
  },
};

/** What the modal shows, and what its buttons do. */
export const useModalState = () => {
  const { state, performImageRecognition, selectMediaSource, completeImageRecognition } =
    useImageRecognition();
  const { asset, isWaiting } = state;
  const [closedPhoto, setClosedPhoto] = useState<Photo | null>(null);
  // Closing hides one photo and leaves the shared state alone. Photos are compared by identity, so
  // the next one chosen opens the dialog again.
  const isVisible = isWaiting && asset !== closedPhoto;
  const currentState = getModalState(state);
  const { header, actionType: type } = MODAL_STATES[currentState];
  const place = state.locationInAppContext ?? { page: DETAILED_PAGE.UNKNOWN };

  // Reads type and place as they are when the effect runs, so a change of either alone logs
  // nothing.
  const logOpen = useEffectEvent(() => {
    if (type) logImageSearchLogModalOpen({ type, ...place }).catch(() => {});
  });
  useEffect(() => {
    if (isVisible) logOpen();
  }, [isVisible, currentState]);

  return {
    state,
    currentState,
    header,
    isVisible,
    completeImageRecognition,
    handleClose: useOneAtATime(async () => {
      await logImageSearchCloseModal({ type, ...place }).catch(() => {});
      setClosedPhoto(asset);
    }),
    handleSubmit: useOneAtATime(async () => {
      // Without a photo there is nothing to send, so neither the event nor the request goes out.
      if (!asset) return;
      await logImageSearchImageSubmission(place).catch(() => {});
      // Not awaited: a request under way must not keep the next photo from being sent.
      void performImageRecognition(asset);
    }),
    handleTryAnother: useOneAtATime(async () => {
      await logImageSearchTryAnotherPhoto(place).catch(() => {});
      selectMediaSource();
    }),
    handleTryAgain: useOneAtATime(async () => {
      await logImageSearchTryAgain(place).catch(() => {});
      selectMediaSource();
    }),
  };
};
