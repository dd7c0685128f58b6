import { useEffect, useRef } from 'react';

import { useAppDispatch } from '@/store/hooks';

import { askForPermissions } from './permissionChain';

/** Asks for the permissions once the app has started; the answer tells whether that has ended. */
export const usePermissions = (isInitialized: boolean) => {
  const dispatch = useAppDispatch();
  const isStarted = useRef(false);
  const isEnded = useRef(false);

  useEffect(() => {
    if (!isInitialized || isStarted.current) return undefined;
    const timer = setTimeout(async () => {
      isStarted.current = true;
      await dispatch(askForPermissions());
      isEnded.current = true;
    });
    return () => clearTimeout(timer);
  }, [dispatch, isInitialized]);

  return isEnded;
};
