import { useCallback, useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TIMING = { duration: 400, easing: Easing.inOut(Easing.ease) };
const AT_ONCE = { duration: 0 };
/** How far a step slides sideways. */
const DISTANCE = 100;

/** 1 moves on: the old step leaves to the left and the new one comes from the right. */
export type Direction = 1 | -1;

/** Fades and slides from one step to the next. */
export const useStepTransition = () => {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(DISTANCE);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: offset.get() }],
    // Ignore presses while the step is mostly faded out.
    pointerEvents: opacity.get() < 0.5 ? 'none' : 'auto',
  }));

  const enter = useCallback(
    (direction: Direction) => {
      opacity.set(withTiming(1, TIMING));
      offset.set(withSequence(withTiming(direction * DISTANCE, AT_ONCE), withTiming(0, TIMING)));
    },
    [opacity, offset],
  );
  useEffect(() => enter(1), [enter]);

  /** Of several quick presses only the last one moves on. */
  const move = (direction: Direction, showStep: () => void) => {
    const arrive = () => {
      enter(direction);
      showStep();
    };
    offset.set(withTiming(-direction * DISTANCE, TIMING));
    opacity.set(
      withTiming(0, TIMING, (hasEnded) => {
        if (hasEnded) scheduleOnRN(arrive);
      }),
    );
  };

  return { style, move };
};
