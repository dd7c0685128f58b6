/*
 * Derives the footer's visibility from the sheet's shared values and the contact form flag, and
 * returns it both as React state and as an animated style.
 */
import { useState } from 'react';
import { useAnimatedReaction, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { usePullableContent } from '../context';

const FADE = { duration: 300 };
const RAISED = {
  borderTopWidth: 1,
  borderTopColor: '#DBDBDB',
  boxShadow: '0 -4px 4px rgba(0, 0, 0, 0.08)',
} as const;
const FLAT = { borderTopWidth: 0, borderTopColor: 'transparent', boxShadow: 'none' } as const;

/** The footer hides behind a contact form and stands out while the sheet moves below it. */
export const useFooterVisibility = (contactFormVisible: boolean) => {
  const { displayFooter, isMovingHandle } = usePullableContent();
  const [isFooterVisible, setIsFooterVisible] = useState(true);

  // The reaction runs on the UI thread, so the state setter has to be scheduled on the RN thread.
  // Comparing with the former value avoids a React render for every change that leaves the result
  // the same.
  useAnimatedReaction(
    () => displayFooter.get() && !contactFormVisible,
    (isShown, former) => {
      if (isShown !== former) scheduleOnRN(setIsFooterVisible, isShown);
    },
    [contactFormVisible],
  );

  const footerAnimatedStyle = useAnimatedStyle(() => {
    // Presses are switched off at once while the opacity still takes 300 ms, so a footer that is
    // fading out no longer reacts.
    const isShown = displayFooter.get() && !contactFormVisible;
    return {
      opacity: withTiming(isShown ? 1 : 0, FADE),
      pointerEvents: isShown ? 'auto' : 'none',
      ...(isMovingHandle.get() ? RAISED : FLAT),
    };
  }, [contactFormVisible]);

  return { isFooterVisible, footerAnimatedStyle };
};
