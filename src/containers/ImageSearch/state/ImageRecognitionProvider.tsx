/*
 * Shares one image search between the components below the provider, through a reducer and two
 * contexts. State and dispatch travel separately, so a component that reads only dispatch isn't
 * rendered again when the state changes.
 */
import { createContext, use, useReducer, type Dispatch, type PropsWithChildren } from 'react';

import { initialState, reducer, type ImageRecognitionAction } from './reducer';
import type { ImageRecognitionState, LocationInAppContext } from './types';

const ImageRecognitionContext = createContext<ImageRecognitionState | null>(null);
const ImageRecognitionDispatchContext = createContext<Dispatch<ImageRecognitionAction> | null>(
  null,
);

interface Props {
  locationInAppContext?: LocationInAppContext | null;
}

/** Keeps the image search of one page. */
export const ImageRecognitionProvider = ({
  locationInAppContext = null,
  children,
}: PropsWithChildren<Props>) => {
  // useReducer takes its initial value on the first render only, so a later change of the prop
  // doesn't reach the state.
  const [state, dispatch] = useReducer(reducer, { ...initialState, locationInAppContext });
  return (
    <ImageRecognitionDispatchContext value={dispatch}>
      <ImageRecognitionContext value={state}>{children}</ImageRecognitionContext>
    </ImageRecognitionDispatchContext>
  );
};

export const useImageRecognitionContext = () => {
  const state = use(ImageRecognitionContext);
  const dispatch = use(ImageRecognitionDispatchContext);
  // Both contexts default to null, which a provider never supplies, so null here means there is
  // none above.
  if (!state || !dispatch) {
    throw new Error('useImageRecognition must be used within a ImageRecognitionProvider');
  }
  return { state, dispatch };
};
