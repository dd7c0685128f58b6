import { useEffect } from 'react';

import { showToast, TOAST_MESSAGES, ToastTypes } from '@/shared/lib/toast';

/** Says so when nothing matches. A count that could not be had says nothing. */
export const useNoResultsToast = ({
  facetsLoading,
  currentCount,
}: {
  facetsLoading: boolean;
  currentCount: number | undefined;
}): void => {
  useEffect(() => {
    if (facetsLoading || currentCount !== 0) return;
    showToast({ type: ToastTypes.GENERIC_ERROR, text1: TOAST_MESSAGES.NO_SEARCH_RESULTS });
  }, [facetsLoading, currentCount]);
};
