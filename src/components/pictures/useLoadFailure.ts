import { useCallback, useEffect, useState } from 'react';

import { network } from '@/platform/network';

/**
 * Whether a picture could not be loaded. It is tried again when another one is asked for, as in a
 * recycled row, and when the network comes back.
 */
export const useLoadFailure = (source?: string): [hasFailed: boolean, fail: () => void] => {
  const [hasFailed, setHasFailed] = useState(false);
  const [triedSource, setTriedSource] = useState(source);
  if (triedSource !== source) {
    setTriedSource(source);
    setHasFailed(false);
  }

  useEffect(() => {
    if (!hasFailed) return undefined;
    let wasOffline = network.getState() === false;
    return network.onChange((isConnected) => {
      if (isConnected && wasOffline) setHasFailed(false);
      wasOffline ||= isConnected === false;
    });
  }, [hasFailed]);

  return [hasFailed, useCallback(() => setHasFailed(true), [])];
};
