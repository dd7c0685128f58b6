/*
 * Holds the rules by which an image search moves from choosing a photo to an answer. Each action
 * yields a new state, except that answers to a photo no longer wanted leave the state untouched.
 * For that reason the two answer actions carry the photo they belong to.
 */
import type { Photo } from '@/platform/photos';
import type { ImageRecognitionResult } from '@/queries/imageSearch';

import type { ImageRecognitionError, ImageRecognitionState } from './types';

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

/**
 * A short name that serves both the cases below and, through typeof, the action types.
 */
const Type = ImageRecognitionActionType;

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
 * All that belongs to one photo. Spreading it over the state drops the photo, its match and its
 * error together, and leaves source, didCancel, completed and the location as they were.
 */
const NO_PHOTO = {
  asset: null,
  assetData: null,
  error: null,
  isLoading: false,
  isWaiting: false,
} as const;

export const initialState: ImageRecognitionState = {
  ...NO_PHOTO,
  source: null,
  didCancel: false,
  completed: false,
  locationInAppContext: null,
};

/** An answer counts only until another photo is asked for. */
const isWanted = ({ asset, isWaiting }: ImageRecognitionState, photo: Photo) =>
  isWaiting && asset === photo;

export const reducer = (
  state: ImageRecognitionState,
  action: ImageRecognitionAction,
): ImageRecognitionState => {
  switch (action.type) {
    // The old photo stays for now, but with isWaiting off an answer still under way is no longer
    // accepted.
    case Type.RequestMediaSource:
      return { ...state, isLoading: false, isWaiting: false };
    case Type.MediaSourceSuccess:
      return { ...state, ...NO_PHOTO, source: action.payload };
    case Type.AssetSuccess:
      return { ...state, ...NO_PHOTO, asset: action.payload, isWaiting: true };
    case Type.AssetError:
      return { ...state, error: action.payload, isLoading: false };
    case Type.RequestImageRecognition:
      return { ...state, isLoading: true, isWaiting: true };
    // Say photo A is under way when B is chosen: the asset is then B, so A's answer fails the
    // identity test. Returning the same state object also spares a render.
    case Type.ImageRecognitionSuccess:
      return isWanted(state, action.photo)
        ? { ...state, assetData: action.payload, error: null, isLoading: false }
        : state;
    // isWaiting stays on after a failure, which is what keeps the dialog open to show it.
    case Type.ImageRecognitionError:
      return isWanted(state, action.photo)
        ? { ...state, error: action.payload, isLoading: false }
        : state;
    case Type.RequestCancel:
      return { ...state, ...NO_PHOTO, didCancel: true };
    case Type.ClearState:
      return initialState;
    // Sets a flag and keeps assetData, since the redirect still has to read the match's address.
    case Type.Complete:
      return { ...state, completed: true };
  }
};
