/*
 * Reduces the image search state to one value that says what the dialog shows, and maps that value
 * to a title and an analytics type. The reduction is a pure function, so the same state gives the
 * same result.
 */
import { ACTION_TYPE } from '@/utils/analytics';

import { ImageRecognitionErrors, type ImageRecognitionState } from '../state/types';

/**
 * INITIAL is 0 and so falsy: compare with a member, don't test for truth. MODAL_STATES needs an
 * entry for each member, or it doesn't compile.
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

export const getModalState = ({
  asset,
  assetData,
  isLoading,
  error,
  completed,
}: ImageRecognitionState): ModalState => {
  // The order decides, as several fields can be set together. A finished search still has its
  // photo and match, so completed is tested before them.
  if (error === ImageRecognitionErrors.NOT_RECOGNIZED) return ModalState.NOT_RECOGNIZED;
  if (error) return ModalState.ERROR;
  if (completed) return ModalState.REDIRECT;
  if (!asset) return ModalState.INITIAL;
  if (isLoading) return ModalState.LOADING;
  return assetData ? ModalState.SUCCESS : ModalState.ASSET_LOADED;
};

/** The title of each state, and the `action_type` of its events. */
export const MODAL_STATES: Record<ModalState, { header?: string; actionType?: string }> = {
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
