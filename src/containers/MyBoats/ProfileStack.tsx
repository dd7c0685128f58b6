import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { MorePage, PasswordForm, ProfileForm, SettingsScreen } from '@/containers/Account';
import { MessageScreen } from '@/containers/Messages';
import { SCREENS } from '@/navigation/routes';

import { EditListingScreen } from './EditListingScreen';
import { ProfilePage } from './ProfilePage';
import { SavedSearchResultsScreen } from './SavedSearchResultsScreen';
import { SupportScreen } from './SupportScreen';

const Stack = createNativeStackNavigator({
  initialRouteName: SCREENS.PROFILE,
  screenOptions: { headerShown: false },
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
export const ProfileStack = Stack.getComponent();
