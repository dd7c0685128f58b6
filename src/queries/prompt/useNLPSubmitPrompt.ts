import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import type { NLPOrigin } from '@/shared/constants/analytics';
import { setSearchQueryAndClearBodyParams, setSearchTerm } from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

/** Hands a prompt to the results tab, which finds out what it means. */
export const useNLPSubmitPrompt = (
  onClose: () => void,
  nlpOrigin: (typeof NLPOrigin)[keyof typeof NLPOrigin],
) => {
  const dispatch = useAppDispatch();
  const handleNLPSubmitPrompt = (searchTerm: string) => {
    onClose();
    dispatch(setSearchQueryAndClearBodyParams(DEFAULT_SEARCH_PARAMS));
    dispatch(setSearchTerm(searchTerm));
    navigate(SCREENS.MAIN_TABS, {
      screen: TAB_NAMES.RESULTS,
      params: { searchTerm, nlpPending: true, nlpOrigin },
    });
  };
  return { handleNLPSubmitPrompt };
};
