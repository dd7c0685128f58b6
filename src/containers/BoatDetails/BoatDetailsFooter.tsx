/*
 * Draws the call and message buttons over the boat page's lower edge. `useFooterButtons` picks
 * them from the boat, the lead and the kind of user, and `useFooterVisibility` decides whether
 * they show. One condition is used in two places: an animated style changes the opacity on the UI
 * thread, and a reaction copies the result into React state, which takes the footer out of the
 * tree.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { FooterButtonBar } from '@/components/buttons/FooterButtonBar';
import type { TapButtonProps } from '@/components/buttons/TapButton';
import { BUTTONS_VARIANTS } from '@/components/buttons/tapButtonVariants';
import { useOncePerSecond } from '@/lib/useOncePerSecond';
import { useIsGuest } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { isDealer } from '@/utils/boats/sellerType';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

import { callSeller } from './callSeller';
import { FOOTER_HEIGHT } from './constants';
import { usePullableContent } from './sheet/PullableContentProvider';
import { useBoatLeadNavigation } from './useBoatLeadNavigation';

const loadingPlaceholderButtons = [
  { text: 'Call', variant: BUTTONS_VARIANTS.secondary, disabled: true },
  { text: 'Message', variant: BUTTONS_VARIANTS.primary, disabled: true },
];

interface ButtonOptions {
  boatId: string;
  /**
   * Missing while the boat loads; the disabled placeholders are shown then.
   */
  boat?: BoatDetailsApiRecord;
  onMessage: () => void;
}

/** The buttons to call the seller and to write, or to open an existing conversation. */
const useFooterButtons = ({ boatId, boat, onMessage }: ButtonOptions): TapButtonProps[] => {
  // The hooks stand before the return for a missing boat, because React needs the same hook calls
  // in each render.
  const isGuest = useIsGuest();
  const { hasLead, handleGoToMessages } = useBoatLeadNavigation(boatId);
  const callOnce = useOncePerSecond(callSeller);
  if (!boat) return loadingPlaceholderButtons;

  // An existing conversation is offered only to an account that has a lead with a seller who is no
  // dealer. With a dealer, even a user with a lead gets 'Message' and `onMessage`.
  const isInConversation = hasLead && !isGuest && !isDealer(boat.attributes);
  const message = {
    variant: BUTTONS_VARIANTS.primary,
    testID: 'message_button',
    ...(isInConversation
      ? { text: 'Go To Messages', handlePress: handleGoToMessages }
      : { text: 'Message', handlePress: onMessage }),
  };
  // Without a phone number the message button stands alone.
  if (!boat.phone) return [message];

  const call = {
    text: 'Call',
    variant: BUTTONS_VARIANTS.secondary,
    testID: 'call_button',
    handlePress: () => void callOnce(boat),
  };
  return [call, message];
};

const FADE = { duration: 300 };
/** A line and a shadow that take no room, so that nothing below them moves. */
const RAISED = '0 -1px 0 #DBDBDB, 0 -4px 4px rgba(0, 0, 0, 0.08)';

/** Hides the footer while a contact form is visible; adds a shadow while the sheet moves. */
const useFooterVisibility = (contactFormVisible: boolean) => {
  const { displayFooter, isMovingHandle } = usePullableContent();
  const [isFooterVisible, setIsFooterVisible] = useState(true);

  useAnimatedReaction(
    () => displayFooter.get() && !contactFormVisible,
    (isShown, former) => {
      // This runs on the UI thread, where React state cannot be set, so the change is sent over to
      // the React Native thread. `former` is null at the first run, so the first value is sent
      // too.
      if (isShown !== former) scheduleOnRN(setIsFooterVisible, isShown);
    },
    [contactFormVisible],
  );

  const footerAnimatedStyle = useAnimatedStyle(() => {
    // `pointerEvents` follows this at once, while the opacity takes 300 ms to get there.
    const isShown = displayFooter.get() && !contactFormVisible;
    return {
      opacity: withTiming(isShown ? 1 : 0, FADE),
      pointerEvents: isShown ? 'auto' : 'none',
      boxShadow: isMovingHandle.get() ? RAISED : 'none',
    };
  }, [contactFormVisible]);

  return { isFooterVisible, footerAnimatedStyle };
};

interface Props extends ButtonOptions {
  /**
   * True hides the whole footer, whatever the sheet's `displayFooter` says.
   */
  isMessageOpen: boolean;
}

/** The buttons that stay at the screen's lower edge. */
export const BoatDetailsFooter = ({ isMessageOpen, ...options }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const { isFooterVisible, footerAnimatedStyle } = useFooterVisibility(isMessageOpen);
  const buttons = useFooterButtons(options);

  return (
    isFooterVisible && (
      <Animated.View style={[styles.footer, { bottom }, footerAnimatedStyle]}>
        <FooterButtonBar buttonList={buttons} isShadowed={false} />
      </Animated.View>
    )
  );
};

const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 3,
    minHeight: FOOTER_HEIGHT,
    backgroundColor: legacyColors.card,
  },
});
