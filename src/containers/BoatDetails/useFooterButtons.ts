/*
 * Builds the footer's buttons for a boat. Without a boat it returns the loading placeholders; with
 * one it returns the message button, preceded by a call button if there is a phone number. The
 * lead state, the guest flag and the seller's type decide where the message button leads.
 */
import type { TapButtonProps } from '@/shared/components/buttons/TapButton';
import { BUTTONS_VARIANTS } from '@/shared/components/buttons/tapButtonVariants';
import { useIsGuest } from '@/store/hooks';
import { isDealer } from '@/utils/boats/sellerType';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

import { callSeller } from './callSeller';
import { loadingPlaceholderButtons } from './constants';
import { CALL_BUTTON_TEST_ID, MESSAGE_BUTTON_TEST_ID } from './testIds';
import { useBoatLeadNavigation } from './useBoatLeadNavigation';

interface Options {
  boatId: string;
  boat?: BoatDetailsApiRecord;
  onMessage: () => void;
}

/** The ways to the seller: a call, and a message or the conversation that came of it. */
export const useFooterButtons = ({ boatId, boat, onMessage }: Options): TapButtonProps[] => {
  const isGuest = useIsGuest();
  const { hasLead, handleGoToMessages } = useBoatLeadNavigation(boatId);
  // Must stay below the hooks, which React needs called in the same order on every render.
  if (!boat) return loadingPlaceholderButtons;

  // All three must hold: a guest, or anyone looking at a dealer's boat, gets "Message" even if a
  // lead exists.
  const isInConversation = hasLead && !isGuest && !isDealer(boat.attributes);
  const message = {
    variant: BUTTONS_VARIANTS.primary,
    testID: MESSAGE_BUTTON_TEST_ID,
    ...(isInConversation
      ? { text: 'Go To Messages', handlePress: handleGoToMessages }
      : { text: 'Message', handlePress: onMessage }),
  };
  // An empty phone number counts as none.
  if (!boat.phone) return [message];

  const call = {
    text: 'Call',
    variant: BUTTONS_VARIANTS.secondary,
    testID: CALL_BUTTON_TEST_ID,
    handlePress: () => void callSeller(boat),
  };
  return [call, message];
};
