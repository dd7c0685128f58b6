/*
 * Turns the screen after the device while the gallery is on top and hides each change behind a
 * fade. A listener stores the latest reported orientation in a ref, and a single running loop
 * works towards that value: lock, fade out, publish the new orientation, fade in. The published
 * state lets the caller rebuild its content while it is invisible. Losing the top position stops
 * the listener and returns the screen to portrait.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { orientation, type OrientationName } from '@/platform/orientation';

import { usePullableContent } from '../sheet/PullableContentProvider';

const FADE_DURATION = 200;
/**
 * Typed as plain strings so that includes accepts any reported name, while satisfies still checks
 * the entries.
 */
const supportedOrientations: readonly string[] = [
  'portrait',
  'landscape-left',
  'landscape-right',
] satisfies OrientationName[];

const isSupported = (name: string): name is OrientationName => supportedOrientations.includes(name);

const fadeAnimation = (value: SharedValue<number>, target: number, duration: number) =>
  new Promise<void>((resolve) => {
    // Made outside the animation callback, which runs on the UI thread and must schedule the
    // resolve back on the JavaScript thread. The callback ignores whether the fade finished, so an
    // interrupted fade also resolves and the loop can't hang on it.
    const handleEnd = () => resolve();
    value.set(withTiming(target, { duration }, () => scheduleOnRN(handleEnd)));
  });

const lock = (name: OrientationName) => {
  // A screen that refuses to turn goes on showing the gallery as it is.
  orientation.lock(name).catch(() => {});
};

/** Rotates the screen with the device, fading the content out and in around each rotation. */
export const useOrientation = (isOnTop: boolean) => {
  const { displayFooter } = usePullableContent();
  const [currentOrientation, setCurrentOrientation] = useState<OrientationName>('portrait');
  const [isOrientationChanging, setIsOrientationChanging] = useState(false);
  const fadeValue = useSharedValue(1);
  const lastReported = useRef<OrientationName>('portrait');

  const restorePortrait = useCallback(() => {
    // Setting the ref first means the cleanup below finds portrait already stored and does not
    // restore it a second time.
    lastReported.current = 'portrait';
    displayFooter.set(true);
    lock('portrait');
  }, [displayFooter]);

  useEffect(() => {
    if (!isOnTop) return;
    let current: OrientationName = 'portrait';
    let isTurning = false;

    const handleOrientationChange = async () => {
      // One loop at a time. A report that arrives during a turn only changes the ref, and the
      // running loop picks it up. If landscape-left is followed by portrait during the fade, the
      // loop makes a second pass and ends in portrait.
      if (isTurning || current === lastReported.current) return;
      isTurning = true;
      setIsOrientationChanging(true);
      // A loop, because the device may be rotated again during the fade.
      while (current !== lastReported.current) {
        current = lastReported.current;
        lock(current);
        await fadeAnimation(fadeValue, 0, FADE_DURATION);
        // Published at opacity 0, between the two fades of 200 ms, so the change of layout is not
        // seen.
        setCurrentOrientation(current);
        await fadeAnimation(fadeValue, 1, FADE_DURATION);
      }
      setIsOrientationChanging(false);
      isTurning = false;
    };

    const stopListening = orientation.onChange((reported) => {
      displayFooter.set(reported === 'portrait');
      // Other orientations leave the stored one as it was and start no turn.
      if (!isSupported(reported)) return;
      lastReported.current = reported;
      void handleOrientationChange();
    });
    return () => {
      stopListening();
      if (lastReported.current !== 'portrait') restorePortrait();
    };
  }, [isOnTop, displayFooter, fadeValue, restorePortrait]);

  const fadeStyle = useAnimatedStyle(() => ({ opacity: fadeValue.get() }));

  return { currentOrientation, isOrientationChanging, fadeStyle, restorePortrait };
};
