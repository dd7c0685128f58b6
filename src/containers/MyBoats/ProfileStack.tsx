import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { MorePage } from '@/containers/Account/MorePage';
import { PasswordForm } from '@/containers/Account/PasswordForm';
import { ProfileForm } from '@/containers/Account/ProfileForm';
import { SettingsScreen } from '@/containers/Account/SettingsScreen';
import { lazyScreen, ScreenFrame } from '@/containers/App/lazyScreen';
import { MessageScreen } from '@/containers/Messages/MessageScreen';
import { SupportScreen } from '@/containers/OwnListings/SupportScreen';
import { SavedSearchResultsScreen } from '@/containers/SavedSearches/SavedSearchResultsScreen';
import { SCREENS } from '@/navigation/pages';

import { ProfilePage } from './ProfilePage';

const Stack = createNativeStackNavigator({
  initialRouteName: SCREENS.PROFILE,
  screenOptions: { headerShown: false },
  screenLayout: ScreenFrame,
  screens: {
    [SCREENS.PROFILE]: ProfilePage,
    [SCREENS.MESSAGE]: MessageScreen,
    [SCREENS.SAVED_SEARCH_RESULTS]: SavedSearchResultsScreen,
    [SCREENS.EDIT_PROFILE]: ProfileForm,
    [SCREENS.SUPPORT]: SupportScreen,
    // Brings its own text editor along.
    [SCREENS.EDIT_LISTING]: lazyScreen(
      'EditListingScreen',
      () => import('@/containers/OwnListings/EditListingScreen'),
    ),
    [SCREENS.CHANGE_PASSWORD]: PasswordForm,
    [SCREENS.SETTINGS]: SettingsScreen,
    [SCREENS.MORE]: MorePage,
  },
});

/** What the "My Boats" tab holds. */
export const ProfileStack = Stack.getComponent();
