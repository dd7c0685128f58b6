/*
 * Turns the address that came with a match into a search of the app and opens its results. All the
 * work happens in an effect when the component mounts, so mounting it is the trigger. An address
 * that can't be read ends in an error toast, and no search is begun.
 */
import { useEffect, useEffectEvent } from 'react';

import { showToast, ToastTypes } from '@/lib/toast';
import { showResults } from '@/navigation';
import { store } from '@/store';
import { beginWebSearch } from '@/store/slices/search';
import { ACTION_LABEL, ACTION_TYPE, logSiteSearch, SEARCH_METHODS } from '@/utils/analytics';
import { generateSearchDetailsForGA4 } from '@/utils/analytics/analyticsDetails';
import { LOGGER } from '@/utils/logging';
import { readWebSearch } from '@/utils/search/linkSearch';

import { PROCESSING_FAILED, useImageRecognition } from '../useImageRecognition';

const readSearch = (url: string) => {
  // A throw while parsing and an empty result from readWebSearch end in the same catch, so callers
  // have only undefined to check for.
  try {
    const search = readWebSearch(new URL(url));
    if (!search) throw new Error('Not the address of a search');
    return search;
  } catch (error) {
    LOGGER.error('Error parsing search state', error);
    return undefined;
  }
};

/** Makes the web site's search that a photo led to the current one, and shows its results. */
const openMatch = (url = '', page = '<unknown>') => {
  const search = readSearch(url);
  if (!search) {
    showToast({ type: ToastTypes.GENERIC_ERROR, text1: PROCESSING_FAILED });
    return;
  }
  // The search is put in the store before the results are shown, so that page finds it there. The
  // analytics call is not awaited and its rejection is dropped, so it can't hold up the
  // navigation.
  store.dispatch(beginWebSearch(search));
  logSiteSearch({
    ...generateSearchDetailsForGA4(search),
    action_type: ACTION_TYPE.INTERNAL_SEARCH,
    search_type: 'image recognition',
    search_method: SEARCH_METHODS.AI_IMAGE_SEARCH,
    source_page: page,
    source_component: ACTION_LABEL.AI_IMAGE_SEARCH,
    detailed_page_name: page,
  }).catch(() => {});
  showResults();
};

/** Draws nothing: opens the results of the match, which ends this image search. */
export const ModalBodyRedirect = () => {
  const { state, resetImageRecognitionState } = useImageRecognition();
  // The reset can come first because state is the value captured by this render: it still holds
  // the match's address and the page afterwards.
  const redirect = useEffectEvent(() => {
    resetImageRecognitionState();
    openMatch(state.assetData?.url, state.locationInAppContext?.page);
  });
  useEffect(() => redirect(), []);
  return null;
};
