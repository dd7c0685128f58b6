import { MY_BOATS_TABS } from '@/constants/texts';
import { navigateToMyBoats, SCREENS } from '@/navigation';

import { useBoatLeadIds } from './BoatLeadIdsProvider';

/** Whether the user has written to the seller, and a handler that opens that conversation. */
export const useBoatLeadNavigation = (boatId: number | string) => {
  const { hasBoatLead, getConversationByBoatId, addInteractedBoatLeadId } = useBoatLeadIds();
  const conversation = getConversationByBoatId(boatId);
  const thread = conversation && {
    name: SCREENS.MESSAGE,
    params: { id: conversation.publicId, conversation },
  };
  return {
    hasLead: hasBoatLead(boatId),
    handleGoToMessages: () => navigateToMyBoats(MY_BOATS_TABS.Inbox, thread),
    handleAddBoatLead: () => addInteractedBoatLeadId(boatId),
  };
};
