/*
 * Connects the listing screen of the seller package to the app: the listings come from
 * useUserListings, and the presses lead to other screens or to openBoatsForSaleURL. Pulling the
 * list down and the retry after a failed load both use the refetch of that query.
 */
import { ListingScreenBase } from '@packages/seller';
import { useState } from 'react';
import { RefreshControl } from 'react-native';

import { LoadFailure } from '@/components/messages/LoadFailure';
import { FSBO_ENTRY } from '@/constants/sell';
import { MY_BOATS_TABS } from '@/constants/texts';
import { navigate, openInMyBoats, SCREENS, TAB_NAMES } from '@/navigation';
import { showAlert } from '@/platform/alerts';
import { legacyColors } from '@/theme';
import { DETAILED_PAGE, SCREEN_NAMES, useScreenEngagementTracking } from '@/utils/analytics';
import { trackWebFSBOPress } from '@/utils/marketing';

import { openBoatsForSaleURL } from './openBoatsForSaleURL';
import { useUserListings } from './useUserListings';

/**
 * The tracking is not awaited and its rejection is swallowed, so it neither delays nor prevents
 * the navigation.
 */
const createListing = () => {
  trackWebFSBOPress(SCREEN_NAMES.FSBO_SCREEN).catch(() => {});
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.WEB_FSBO,
    params: { sourceTab: TAB_NAMES.PROFILE, entry: FSBO_ENTRY.SELLING_TAB },
  });
};

/** The user's own listings. */
export const SellingScreen = () => {
  useScreenEngagementTracking(DETAILED_PAGE.FSBO_SCREEN, { tab: MY_BOATS_TABS.Sell });
  const { listingData, isLoading, isLoadingError, isPending, isPaused, refetch } =
    useUserListings();
  // Without a connection the query waits instead of failing.
  const hasNothing = isLoadingError || (isPending && isPaused);
  // Kept apart from the loading state of the query, so the spinner shows for a refresh that was
  // asked for and not for fetches in the background.
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  };

  // The failure message is added only if hasNothing holds, so a user who simply has no listings
  // does not see it. For example, a first load without a connection is pending and paused, and the
  // empty list then offers a retry.
  return (
    <ListingScreenBase
      listingData={listingData}
      isLoading={isLoading}
      listProps={{
        ...(hasNothing && { ListEmptyComponent: <LoadFailure what="Boats" retry={refetch} /> }),
        refreshControl: (
          <RefreshControl
            testID="selling-list-refresh-control"
            tintColor={legacyColors.color.black}
            colors={[legacyColors.color.black]}
            refreshing={isRefreshing}
            onRefresh={refresh}
          />
        ),
      }}
      onRefresh={refresh}
      showAlert={showAlert}
      onCreateListingPress={createListing}
      onSupportPress={() => openInMyBoats(SCREENS.SUPPORT)}
      onManagePress={openBoatsForSaleURL}
      onEditPress={(listingId) => openInMyBoats(SCREENS.EDIT_LISTING, { listingId })}
      onViewPress={(boatId) => navigate(SCREENS.SINGLE_LISTING, { boatId })}
    />
  );
};
