/*
 * Shows a remote picture, or a bundled one when there is no source or loading fails. A new source
 * starts a spinner timer, a trace and a log line, and the end of the load stops the timer and the
 * trace. An error marks the source as failed, which swaps in the bundled picture and so begins a
 * second load, logged under the default image's name.
 */
import type { ImageBackgroundProps, ImageContentFit, ImageTransition } from 'expo-image';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { crashReports } from '@/platform/crashReports';
import { performance } from '@/platform/performance';
import { images, legacyColors } from '@/theme';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

import { rememberCrop } from './loadedCrops';
import { Picture } from './Picture';
import { useLoadFailure } from './useLoadFailure';

const LONGEST_ATTRIBUTE = 100;
/** The spinner appears only after this delay, so that it does not flicker on fast loads. */
const SPINNER_DELAY_MS = 1000;
/** Cached pictures appear at once, without the fade. */
const FADE: ImageTransition = { duration: 300, skipOnCacheHit: 'all' };
/**
 * Serves as the stop function when tracing is off, so callers need no check.
 */
const noTrace = () => {};

/** Returns the function that starts timing a picture and gives back how to stop. */
const useImageLoadingTrace = (source = '') => {
  const { getParameter } = useRemoteConfigContext();
  // Remote config parameters are compared as text here, so only the exact string "true" turns
  // tracing on.
  const isTraced = getParameter('traceImageLoading') === 'true' && source !== '';

  return useCallback((): (() => void) => {
    if (!isTraced) return noTrace;
    const running = performance.startTrace('LoadingImage').then((trace) => {
      // Keeps the end of a long address: of 130 characters, the first 30 are dropped.
      trace.putAttribute('source', source.slice(-LONGEST_ATTRIBUTE));
      return trace;
    });
    // The trace starts asynchronously. A stop requested before it is running waits on the same
    // promise and is not lost.
    return () => void running.then((trace) => trace.stop());
  }, [isTraced, source]);
};

/**
 * Translates React Native's resize modes into expo-image's. "cover" has no entry and takes the
 * `??` default where this is read. "repeat" does not tile; it shows the picture unscaled, as
 * "center" does.
 */
const CONTENT_FIT: Record<string, ImageContentFit> = {
  contain: 'contain',
  stretch: 'fill',
  repeat: 'none',
  center: 'none',
};

/**
 * Other props are spread last onto the picture, so an `onLoadEnd` or `onError` passed by a caller
 * replaces the handler here, along with its spinner, trace and log work.
 */
interface LoadingImageProps extends Omit<ImageBackgroundProps, 'source'> {
  source?: string;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
}

/** A remote picture with a spinner when loading is slow and a fallback picture when it fails. */
export const LoadingImage = ({
  source = '',
  resizeMode = 'cover',
  style,
  children,
  ...image
}: LoadingImageProps) => {
  const [isSpinning, setIsSpinning] = useState(false);
  const spinnerTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [hasFailed, fail] = useLoadFailure(source);

  const isRemote = source !== '' && !hasFailed;
  // Names the picture in the log. As an effect dependency it also restarts the trace when a
  // failure swaps the picture while `source` stays the same.
  const shownName = isRemote ? source : 'default image (NoImage)';
  const handleStartTrace = useImageLoadingTrace(source);
  const stopTrace = useRef<(() => void) | null>(null);

  // Forgets the stop function after calling it, so the effect's cleanup after a finished load does
  // not stop the same trace twice.
  const endTrace = () => {
    stopTrace.current?.();
    stopTrace.current = null;
  };

  // A layout effect, so that the timer is set before the picture's load event can fire.
  useLayoutEffect(() => {
    spinnerTimer.current = setTimeout(() => setIsSpinning(true), SPINNER_DELAY_MS);
    // Runs on unmount and before the timer of the next source, so a recycled view does not get a
    // spinner from its former picture's timer.
    return () => clearTimeout(spinnerTimer.current);
  }, [source]);

  useEffect(() => {
    stopTrace.current = handleStartTrace();
    crashReports.log(`loading image ${shownName}`);
    return endTrace;
  }, [shownName, handleStartTrace]);

  const handleLoadEnd = () => {
    if (isRemote) rememberCrop(source);
    clearTimeout(spinnerTimer.current);
    setIsSpinning(false);
    crashReports.log(`loaded image ${shownName}`);
    endTrace();
  };

  const handleError = () => {
    fail();
    crashReports.log(`error loading image ${shownName}`);
    endTrace();
  };

  return (
    <Picture
      testID="loading_image"
      source={isRemote ? { uri: source } : images.noImageAvailable}
      style={[styles.image, resizeMode === 'cover' && styles.ground, style]}
      contentFit={CONTENT_FIT[resizeMode] ?? 'cover'}
      transition={FADE}
      cachePolicy="memory-disk"
      priority="high"
      allowDownscaling={false}
      recyclingKey={source}
      autoplay={false}
      onLoadEnd={handleLoadEnd}
      onError={handleError}
      {...image}
    >
      {isSpinning && (
        <ActivityIndicator
          size="small"
          color={legacyColors.accent}
          style={StyleSheet.absoluteFill}
        />
      )}
      {children}
    </Picture>
  );
};

const styles = StyleSheet.create({
  image: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  ground: { backgroundColor: legacyColors.gray },
});
