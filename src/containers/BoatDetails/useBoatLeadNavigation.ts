import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';

import { useBoatLeadIds } from './BoatLeadIdsProvider';

const openMyBoats = (screen: string, params: object) =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    // Back from a conversation leads to My Boats, also when that was never open.
    params: { screen, params, initial: screen === SCREENS.PROFILE },
  });

/** Whether the user has written to the seller, and the way to the answer. */
export const useBoatLeadNavigation = (boatId: number | string) => {
  const { hasBoatLead, getConversationByBoatId, addInteractedBoatLeadId } = useBoatLeadIds();
  const conversation = getConversationByBoatId(boatId);
  return {
    hasLead: hasBoatLead(boatId),
    handleGoToMessages: () =>
      conversation
        ? openMyBoats(SCREENS.MESSAGE, { id: conversation.publicId, conversation })
        : openMyBoats(SCREENS.PROFILE, { section: MY_BOATS_TABS.Inbox }),
    handleAddBoatLead: () => addInteractedBoatLeadId(boatId),
  };
};
