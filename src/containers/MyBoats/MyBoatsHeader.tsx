/*
 * Draws the page's title bar with a round-the-corner account button laid over it. A press logs the
 * navigation, then sends a page view for the account page, and then goes there.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { Header } from '@/components/layout/Header';
import { navigate, SCREENS } from '@/navigation';
import {
  describePage,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  logNavigationEvent,
  NAVIGATION_ITEM,
  NAVIGATION_LOCATION,
  NAVIGATION_MENU,
  SCREEN_NAMES,
  sendEvent,
} from '@/utils/analytics';

const openAccount = () => {
  // The same location goes into both events, so that they name one destination.
  const { MORE } = NAVIGATION_LOCATION;
  logNavigationEvent(NAVIGATION_ITEM.MY_ACCOUNT, MORE, NAVIGATION_MENU.MYBOATS_MENU);
  const page = describePage(MORE, SCREEN_NAMES.MORE_PAGE, DETAILED_PAGE.MORE_SCREEN);
  sendEvent(FIREBASE_EVENTS.PAGE_VIEW, page);
  navigate(SCREENS.MORE);
};

export const MyBoatsHeader = () => (
  <View testID="my_boats">
    <Header title="My Boats" variant="newPrimary" capitaliseTitle={false} hiddenLeftButton />
    <TouchableOpacity
      testID="my_profile"
      accessibilityRole="button"
      accessibilityLabel="My Account"
      onPress={openAccount}
      style={styles.account}
    >
      <icons.ProfileIcon size={20} />
    </TouchableOpacity>
  </View>
);

/**
 * Absolute placing takes the button out of the layout, so it adds no height below the header. It
 * comes after the header in the tree and is therefore drawn above it.
 */
const styles = StyleSheet.create({
  account: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
