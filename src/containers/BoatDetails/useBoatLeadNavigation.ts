import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';

import { useBoatLeadIds } from './BoatLeadIdsProvider';

/** Whether the user has written to the seller, and the way to the answer. */
export const useBoatLeadNavigation = (boatId: number | string) => {
  const { hasBoatLead, addInteractedBoatLeadId } = useBoatLeadIds();
  return {
    hasLead: hasBoatLead(boatId),
    handleGoToMessages: () =>
      navigate(SCREENS.MAIN_TABS, {
        screen: TAB_NAMES.PROFILE,
        params: { screen: SCREENS.PROFILE, params: { section: MY_BOATS_TABS.Inbox } },
      }),
    handleAddBoatLead: () => addInteractedBoatLeadId(boatId),
  };
};
