import { useState } from 'react';
import { useAnimatedReaction, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { usePullableContent } from './context';

const FADE = { duration: 300 };
/** A line and a shadow that take no room, so that nothing below them moves. */
const RAISED = '0 -1px 0 #DBDBDB, 0 -4px 4px rgba(0, 0, 0, 0.08)';

/** The footer hides behind a contact form and stands out while the sheet moves below it. */
export const useFooterVisibility = (contactFormVisible: boolean) => {
  const { displayFooter, isMovingHandle } = usePullableContent();
  const [isFooterVisible, setIsFooterVisible] = useState(true);

  useAnimatedReaction(
    () => displayFooter.get() && !contactFormVisible,
    (isShown, former) => {
      if (isShown !== former) scheduleOnRN(setIsFooterVisible, isShown);
    },
    [contactFormVisible],
  );

  const footerAnimatedStyle = useAnimatedStyle(() => {
    const isShown = displayFooter.get() && !contactFormVisible;
    return {
      opacity: withTiming(isShown ? 1 : 0, FADE),
      pointerEvents: isShown ? 'auto' : 'none',
      boxShadow: isMovingHandle.get() ? RAISED : 'none',
    };
  }, [contactFormVisible]);

  return { isFooterVisible, footerAnimatedStyle };
};
