import { useEffect, useEffectEvent, useState } from 'react';

import type { Photo } from '@/platform/photos';
import { useOneAtATime } from '@/shared/lib/useOneAtATime';
import {
  DETAILED_PAGE,
  logImageSearchCloseModal,
  logImageSearchImageSubmission,
  logImageSearchLogModalOpen,
  logImageSearchTryAgain,
  logImageSearchTryAnotherPhoto,
} from '@/utils/analytics';

import { useImageRecognition } from '../useImageRecognition';
import { getModalState, MODAL_STATES } from './modalState';

/** What the modal shows, and what its buttons do. */
export const useModalState = () => {
  const { state, performImageRecognition, selectMediaSource, completeImageRecognition } =
    useImageRecognition();
  const { asset, isWaiting } = state;
  const [closedPhoto, setClosedPhoto] = useState<Photo | null>(null);
  const isVisible = isWaiting && asset !== closedPhoto;
  const currentState = getModalState(state);
  const { header, actionType: type } = MODAL_STATES[currentState];
  const place = state.locationInAppContext ?? { page: DETAILED_PAGE.UNKNOWN };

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
