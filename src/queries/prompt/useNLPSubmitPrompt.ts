import type { NLPOrigin } from '@/constants/analytics';
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';

/** Hands a prompt to the results tab, which finds out what it means. */
export const useNLPSubmitPrompt = (
  onClose: () => void,
  nlpOrigin: (typeof NLPOrigin)[keyof typeof NLPOrigin],
) => {
  const handleNLPSubmitPrompt = (searchTerm: string) => {
    onClose();
    navigate(SCREENS.MAIN_TABS, {
      screen: TAB_NAMES.RESULTS,
      params: { searchTerm, nlpPending: true, nlpOrigin },
    });
  };
  return { handleNLPSubmitPrompt };
};
