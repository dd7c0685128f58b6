import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useStore } from 'react-redux';

import { hasNativeDriver } from '@/platform/motion';
import { setHasAnimated } from '@/shared/slices/app';
import type { RootState } from '@/store/types';

import {
  LOGIN_ANIMATION_INITIAL_TRANSLATE_Y,
  LOGIN_ANIMATION_SPRING_CONFIG,
  RESTING_TRANSLATE_Y,
} from './loginPanelMotion';

/** Slides the login panel in the first time it is shown after a start or a sign-out. */
export const useLoginPanelAnimation = () => {
  const { dispatch, getState } = useStore<RootState>();
  // Read once: the panel is not drawn anew when its own entrance changes it.
  const [hasAnimated] = useState(() => getState().app.hasAnimated);
  // The toolkit's own motion: the larger library would hold up the first screen.
  const [translateY] = useState(() => new Animated.Value(LOGIN_ANIMATION_INITIAL_TRANSLATE_Y));

  useEffect(() => {
    if (hasAnimated) return;
    Animated.spring(translateY, {
      ...LOGIN_ANIMATION_SPRING_CONFIG,
      toValue: RESTING_TRANSLATE_Y,
      useNativeDriver: hasNativeDriver,
    }).start();
    dispatch(setHasAnimated());
  }, [hasAnimated, translateY, dispatch]);

  return { animatedStyle: { transform: [{ translateY }] }, hasAnimated };
};
