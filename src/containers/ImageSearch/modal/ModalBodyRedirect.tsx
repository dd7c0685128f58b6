import { useEffect, useEffectEvent } from 'react';

import { useImageRecognition } from '../useImageRecognition';
import { openMatch } from './openMatch';

/** Draws nothing: opens the results of the match, which ends this image search. */
export const ModalBodyRedirect = () => {
  const { state, resetImageRecognitionState } = useImageRecognition();
  const redirect = useEffectEvent(() => {
    resetImageRecognitionState();
    openMatch(state.assetData?.url, state.locationInAppContext?.page);
  });
  useEffect(() => redirect(), []);
  return null;
};
