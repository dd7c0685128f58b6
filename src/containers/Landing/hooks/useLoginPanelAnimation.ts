/*
 * Springs the panel's vertical offset from its start to its resting value with Reanimated, once
 * per reset of the store's hasAnimated flag.
 */
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { setHasAnimated } from '@/shared/slices/app';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import {
  LOGIN_ANIMATION_INITIAL_TRANSLATE_Y,
  LOGIN_ANIMATION_SPRING_CONFIG,
  RESTING_TRANSLATE_Y,
} from './constants';

/** Slides the login panel in the first time it is shown after a start or a sign-out. */
export const useLoginPanelAnimation = () => {
  const dispatch = useAppDispatch();
  const hasAnimatedNow = useAppSelector(({ app }) => app.hasAnimated);
  // Keeps the value of the first render. The effect sets the flag itself, and following it would
  // tell the caller mid-spring that the entrance is over.
  const [hasAnimated] = useState(hasAnimatedNow);
  const translateY = useSharedValue(LOGIN_ANIMATION_INITIAL_TRANSLATE_Y);

  useEffect(() => {
    // The offset then stays at 500, so a caller that gets hasAnimated as true must place the panel
    // without animatedStyle.
    if (hasAnimated) return;
    translateY.set(withSpring(RESTING_TRANSLATE_Y, LOGIN_ANIMATION_SPRING_CONFIG));
    dispatch(setHasAnimated());
  }, [hasAnimated, translateY, dispatch]);

  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: translateY.get() }],
  }));
  return { animatedStyle, hasAnimated };
};
