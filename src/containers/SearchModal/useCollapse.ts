import { useEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { BACK_BUTTON_ANIMATION } from './constants';

const { START_WIDTH, END_WIDTH, DURATION } = BACK_BUTTON_ANIMATION;

/** The back button's slot opens with the modal and closes before it leaves. */
export const useCollapse = () => {
  const width = useSharedValue<number>(START_WIDTH);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    width.set(withTiming(END_WIDTH, { duration: DURATION }));
    return () => clearTimeout(leaving.current);
  }, [width]);

  /** The first call counts: the modal can still be pressed while it leaves. */
  const collapse = (then: () => void) => {
    if (leaving.current !== undefined) return;
    Keyboard.dismiss();
    width.set(withTiming(START_WIDTH, { duration: DURATION }));
    leaving.current = setTimeout(then, DURATION);
  };
  return { collapse, slotStyle: useAnimatedStyle(() => ({ width: width.get() })) };
};
