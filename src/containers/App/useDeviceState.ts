/*
 * Copies the window's size and the keyboard's showing into the store. The size is written in a
 * layout effect, before the screen is painted, and again whenever the width or the height changes.
 */
import { useEffect, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { onKeyboardChange } from '@/platform/keyboard';
import { useAppDispatch } from '@/store/hooks';
import { onKeyboardShowing, setDimensions } from '@/store/slices/app';

/** Keeps the window's size and the keyboard's state in the store. */
export const useDeviceState = (): void => {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();

  useLayoutEffect(() => {
    dispatch(setDimensions({ width, height }));
  }, [dispatch, width, height]);

  useEffect(() => onKeyboardChange((isUp) => dispatch(onKeyboardShowing(isUp))), [dispatch]);
};
