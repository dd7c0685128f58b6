/*
 * Times the loading of a picture when the remote parameter `traceImageLoading` is the text "true"
 * and an address is given; otherwise start and stop do nothing.
 */
import { useCallback } from 'react';

import { performance } from '@/platform/performance';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

const LONGEST_ATTRIBUTE = 100;
const noTrace = () => {};

/** Returns the function that starts timing a picture and gives back how to stop. */
export const useImageLoadingTrace = (source = '') => {
  const { getParameter } = useRemoteConfigContext();
  const isTraced = getParameter('traceImageLoading') === 'true' && source !== '';

  return useCallback((): (() => void) => {
    if (!isTraced) return noTrace;
    const running = performance.startTrace('LoadingImage').then((trace) => {
      // Keeps the end of a long address: of 130 characters the first 30 are dropped.
      trace.putAttribute('source', source.slice(-LONGEST_ATTRIBUTE));
      return trace;
    });
    // Chained to the start, so a stop called before the trace is running still reaches it.
    return () => void running.then((trace) => trace.stop());
  }, [isTraced, source]);
};
