/*
 * Defines the stack of pages behind the "My Boats" tab and turns it into a component. It starts on
 * the page with the sections; messages, search results, listing and account pages open on top of
 * that.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { MorePage } from '@/containers/Account/MorePage';
import { PasswordForm } from '@/containers/Account/PasswordForm';
import { ProfileForm } from '@/containers/Account/ProfileForm';
import { SettingsScreen } from '@/containers/Account/SettingsScreen';
import { MessageScreen } from '@/containers/Messages/MessageScreen';
import { EditListingScreen } from '@/containers/OwnListings/EditListingScreen';
import { SupportScreen } from '@/containers/OwnListings/SupportScreen';
import { SavedSearchResultsScreen } from '@/containers/SavedSearchResults/SavedSearchResultsScreen';
import { ScreenFrame } from '@/containers/ScreenLayout/ScreenFrame';
import { SCREENS } from '@/navigation/pages';

import { ProfilePage } from './ProfilePage';

/**
 * The native header is off, as the first page draws its own. `screenLayout` wraps each screen in
 * the same frame, so a page added here gets it too. The listing editor and support page come from
 * the OwnListings folder and the results page from SavedSearchResults, so changes to them belong
 * there.
 */
export const MyBoatsStack = createNativeStackNavigator({
  initialRouteName: SCREENS.PROFILE,
  screenOptions: { headerShown: false },
  screenLayout: ScreenFrame,
  screens: {
    [SCREENS.PROFILE]: ProfilePage,
    [SCREENS.MESSAGE]: MessageScreen,
    [SCREENS.SAVED_SEARCH_RESULTS]: SavedSearchResultsScreen,
    [SCREENS.EDIT_PROFILE]: ProfileForm,
    [SCREENS.SUPPORT]: SupportScreen,
    [SCREENS.EDIT_LISTING]: EditListingScreen,
    [SCREENS.CHANGE_PASSWORD]: PasswordForm,
    [SCREENS.SETTINGS]: SettingsScreen,
    [SCREENS.MORE]: MorePage,
  },
});

/** What the "My Boats" tab holds. */
export const ProfileStack = MyBoatsStack.getComponent();
