/*
 * Holds the state of one image search and shares it, with its dispatch, through two contexts. A
 * search runs from a chosen source to a photo, then to a recognition request and its match or
 * error, and each step is an action for the reducer. The reducer only computes state: picking the
 * photo and recognising it are left to the code that dispatches. Answers carry the photo they
 * belong to, which is how a late one is told from a current one.
 */
import { createContext, use, useReducer, type Dispatch, type PropsWithChildren } from 'react';

import type { Photo } from '@/platform/photos';
import type { ImageRecognitionResult } from '@/queries/imageSearch';

export const Source = { Camera: 'camera', PhotoLibrary: 'photo-library' } as const;

export const ImageRecognitionErrors = {
  NOT_RECOGNIZED: 'NOT_RECOGNIZED',
  SERVER_ERROR: 'SERVER_ERROR',
  BASE_64_INVALID: 'BASE_64_INVALID',
} as const;

/**
 * Derived from the values above, so a new entry there widens this type by itself.
 */
export type ImageRecognitionError =
  (typeof ImageRecognitionErrors)[keyof typeof ImageRecognitionErrors];

/** The page that offers the image search, as its events name it. */
export interface LocationInAppContext {
  page: string;
  section: string;
  subsection: string;
}

export interface ImageRecognitionState {
  source: (typeof Source)[keyof typeof Source] | null;
  asset: Photo | null;
  /** The match. */
  assetData: ImageRecognitionResult | null;
  isLoading: boolean;
  /** One of `ImageRecognitionErrors`, or what the picker threw. */
  error: unknown;
  /** True from picking a photo until the user asks for another; otherwise results are ignored. */
  isWaiting: boolean;
  didCancel: boolean;
  /** The success animation has finished. */
  completed: boolean;
  locationInAppContext: LocationInAppContext | null;
}

export const ImageRecognitionActionType = {
  RequestMediaSource: '__@@IMAGE_RECOGNITION_REQUEST_MEDIA_SOURCE@@__',
  MediaSourceSuccess: '__@@IMAGE_RECOGNITION_MEDIA_SOURCE_SUCCESS@@__',
  AssetSuccess: '__@@IMAGE_RECOGNITION_ASSET_SUCCESS@@__',
  AssetError: '__@@IMAGE_RECOGNITION_ASSET_ERROR@@__',
  RequestImageRecognition: '__@@IMAGE_RECOGNITION_REQUEST_IMAGE_RECOGNITION@@__',
  ImageRecognitionSuccess: '__@@IMAGE_RECOGNITION_IMAGE_RECOGNITION_SUCCESS@@__',
  ImageRecognitionError: '__@@IMAGE_RECOGNITION_IMAGE_RECOGNITION_ERROR@@__',
  RequestCancel: '__@@IMAGE_RECOGNITION_REQUEST_CANCEL@@__',
  ClearState: '__@@IMAGE_RECOGNITION_CLEAR_STATE@@__',
  Complete: '__@@IMAGE_RECOGNITION_COMPLETE@@__',
} as const;

const Type = ImageRecognitionActionType;

/**
 * Both recognition outcomes must name their photo, because the reducer checks it before it accepts
 * them.
 */
export type ImageRecognitionAction =
  | { type: typeof Type.MediaSourceSuccess; payload: ImageRecognitionState['source'] }
  | { type: typeof Type.AssetSuccess; payload: Photo }
  | { type: typeof Type.AssetError; payload: unknown }
  | { type: typeof Type.ImageRecognitionSuccess; payload: ImageRecognitionResult; photo: Photo }
  | { type: typeof Type.ImageRecognitionError; payload: ImageRecognitionError; photo: Photo }
  | {
      type:
        | typeof Type.RequestMediaSource
        | typeof Type.RequestImageRecognition
        | typeof Type.RequestCancel
        | typeof Type.ClearState
        | typeof Type.Complete;
    };

/**
 * What a new source, a new photo and a cancel reset. It is spread before the action's own fields,
 * so those win, and it leaves `source` alone, so the choice survives the arrival of the photo.
 */
const NO_PHOTO = {
  asset: null,
  assetData: null,
  error: null,
  isLoading: false,
  isWaiting: false,
} as const;

const initialState: ImageRecognitionState = {
  ...NO_PHOTO,
  source: null,
  didCancel: false,
  completed: false,
  locationInAppContext: null,
};

/** An answer counts only until another photo is asked for. */
const isWanted = ({ asset, isWaiting }: ImageRecognitionState, photo: Photo) =>
  isWaiting && asset === photo;

const reducer = (
  state: ImageRecognitionState,
  action: ImageRecognitionAction,
): ImageRecognitionState => {
  switch (action.type) {
    case Type.RequestMediaSource:
      // The old photo and its match stay in the state while the user chooses, but with `isWaiting`
      // off an answer still on its way is dropped.
      return { ...state, isLoading: false, isWaiting: false };
    case Type.MediaSourceSuccess:
      return { ...state, ...NO_PHOTO, source: action.payload };
    case Type.AssetSuccess:
      return { ...state, ...NO_PHOTO, asset: action.payload, isWaiting: true };
    case Type.AssetError:
      // Only the error and the loading flag change: a photo picked earlier is kept when a later
      // pick fails.
      return { ...state, error: action.payload, isLoading: false };
    case Type.RequestImageRecognition:
      // Waiting goes on again here, so the photo already in the state can be sent once more after
      // `RequestMediaSource` switched it off.
      return { ...state, isLoading: true, isWaiting: true };
    case Type.ImageRecognitionSuccess:
      // Photos are compared by identity, so the action must carry the very object that
      // `AssetSuccess` stored; a copy with equal fields is ignored. If photo A is sent and B is
      // picked meanwhile, A's answer finds B in `asset` and returns the same state, which spares a
      // render.
      return isWanted(state, action.photo)
        ? { ...state, assetData: action.payload, error: null, isLoading: false }
        : state;
    case Type.ImageRecognitionError:
      // `isWaiting` stays on after an error, so another attempt with the same photo can still
      // bring a match, which clears the error.
      return isWanted(state, action.photo)
        ? { ...state, error: action.payload, isLoading: false }
        : state;
    case Type.RequestCancel:
      return { ...state, ...NO_PHOTO, didCancel: true };
    case Type.ClearState:
      return initialState;
    case Type.Complete:
      return { ...state, completed: true };
  }
};

/**
 * Null stands for a missing provider, which the hook below turns into an exception.
 */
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
  // React reads the initial value on the first render only, so a later change of the prop does not
  // reach the state.
  const [state, dispatch] = useReducer(reducer, { ...initialState, locationInAppContext });
  return (
    <ImageRecognitionDispatchContext value={dispatch}>
      <ImageRecognitionContext value={state}>{children}</ImageRecognitionContext>
    </ImageRecognitionDispatchContext>
  );
};

/**
 * Reads both contexts, so a component that needs just `dispatch` still renders again with each
 * change of the state.
 */
export const useImageRecognitionContext = () => {
  const state = use(ImageRecognitionContext);
  const dispatch = use(ImageRecognitionDispatchContext);
  if (!state || !dispatch) {
    throw new Error('useImageRecognition must be used within a ImageRecognitionProvider');
  }
  return { state, dispatch };
};
