import { useAppSelector } from '@/store/hooks';

/** A guest has both too. */
export const useIsUserSignedIn = (): boolean =>
  useAppSelector(({ auth }) => Boolean(auth.idToken && auth.deviceID));

export const useIsUserSignedOut = (): boolean => !useIsUserSignedIn();
