/*
 * Drives the two parts of the logo's animation: waves that keep turning, and the fade from waves
 * to check mark that ends it. Both hooks keep their progress in shared values and return animated
 * styles, so frames are drawn without rendering the component again.
 */
import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const ENDLESS = -1;
const FADE_OUT = { duration: 1000, easing: Easing.out(Easing.exp) };
const FADE_IN = { duration: 750, easing: Easing.out(Easing.exp) };

/** Turns about its own centre, once in `duration`, until it is stopped. */
export const useWave = (duration: number, isStopped: boolean) => {
  const turn = useSharedValue(0);
  useEffect(() => {
    // Stopping needs no code here: the cleanup of the former run has already cancelled the turn,
    // which leaves the wave at the angle it had reached. A value of 0.25 is 90 degrees.
    if (isStopped) return undefined;
    const easing = Easing.inOut(Easing.ease);
    turn.set(withRepeat(withTiming(1, { duration, easing }), ENDLESS));
    return () => cancelAnimation(turn);
  }, [turn, duration, isStopped]);
  return useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
};

/** The waves give way to the check mark once the match is there. */
export const useEnding = (hasMatch: boolean, onEnd: () => void) => {
  const waves = useSharedValue(1);
  const check = useSharedValue(0);
  // Keeps the latest onEnd within reach without making it a dependency, since a new callback would
  // otherwise restart the fades.
  const handleEnd = useEffectEvent(onEnd);

  useEffect(() => {
    if (!hasMatch) return undefined;
    const end = () => handleEnd();
    waves.set(withTiming(0, FADE_OUT));
    check.set(
      withTiming(1, FADE_IN, (hasEnded) => {
        // Cancelling also calls back, with false, so an unmount midway doesn't count as an end.
        // The callback runs on the UI thread and has to hand over to the JavaScript one. It comes
        // after 750 ms, before the waves' 1000 are over.
        if (hasEnded) scheduleOnRN(end);
      }),
    );
    return () => {
      cancelAnimation(waves);
      cancelAnimation(check);
    };
  }, [hasMatch, waves, check]);

  return {
    wavesStyle: useAnimatedStyle(() => ({ opacity: waves.get() })),
    checkStyle: useAnimatedStyle(() => ({ opacity: check.get() })),
  };
};
