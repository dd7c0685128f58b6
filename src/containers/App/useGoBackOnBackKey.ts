import { navigationRef } from '@/navigation';
import { useBackKey } from '@/platform/backKey';

const goBack = (): boolean => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
};

/** The back key leaves the page, unless something on the page takes it first. */
export const useGoBackOnBackKey = (): void => useBackKey(goBack);
