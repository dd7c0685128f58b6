/*
 * Gives guests a card in place of the inbox and reports the screen for both, since tracking runs
 * before the guest check.
 */
import { DoMoreCard } from '@/components/messages/DoMoreCard';
import { MY_BOATS_TABS } from '@/constants/texts';
import { useIsGuest } from '@/store/hooks';
import { DETAILED_PAGE, useScreenEngagementTracking } from '@/utils/analytics';

import { InboxList } from './list/InboxList';

/** The messages in My Boats; guests have none. */
export const MessagesScreen = () => {
  useScreenEngagementTracking(DETAILED_PAGE.MESSAGE_SCREEN, { tab: MY_BOATS_TABS.Inbox });
  return useIsGuest() ? <DoMoreCard /> : <InboxList />;
};
