import { useEffect, useLayoutEffect } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';

import { onKeyboardShowing, setDimensions } from '@/shared/slices/app';
import { useAppDispatch } from '@/store/hooks';

/** Keeps the window's size and the keyboard's state in the store. */
export const useDeviceState = (): void => {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();

  useLayoutEffect(() => {
    dispatch(setDimensions({ width, height }));
  }, [dispatch, width, height]);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => dispatch(onKeyboardShowing(true))),
      Keyboard.addListener('keyboardDidHide', () => dispatch(onKeyboardShowing(false))),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [dispatch]);
};
