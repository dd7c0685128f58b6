/*
 * Sets up the tab navigator for the page's sections, with its bar at the top and no animation
 * between them. The section in the page's route picks the tab to start on; after that the custom
 * tab bar moves between tabs. Guests get no bar, and the selling tab is there only while its
 * remote flag is on.
 */
import {
  createBottomTabNavigator,
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs';

import { MessagesScreen } from '@/containers/Messages/MessagesScreen';
import { SellingScreen } from '@/containers/OwnListings/SellingScreen';
import { useIsGuest } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { useFSBOInAppFlag } from '@/utils/remoteConfig';

import { MyBoatsTabBar } from './MyBoatsTabBar';
import { SavedBoatsScreen } from './SavedBoatsScreen';
import { SavedSearchesScreen } from './SavedSearchesScreen';
import { SECTIONS, useSection } from './sections';

const Tab = createBottomTabNavigator();
const SCREEN_OPTIONS: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarPosition: 'top',
  animation: 'none',
  sceneStyle: { backgroundColor: legacyColors.color.savedBackground },
};
/**
 * Returns an element instead of passing the component itself, because the navigator calls this as
 * a plain function and the bar's hooks need a component of their own.
 */
const tabBar = (props: BottomTabBarProps) => <MyBoatsTabBar {...props} />;
const noTabBar = () => null;

/** The sections of My Boats. A guest finds the same invitation in each and needs no tabs. */
export const MyBoatsTabNavigator = () => {
  const { section } = useSection();
  const isGuest = useIsGuest();
  const { isFSBOInAppEnabled } = useFSBOInAppFlag();
  // Without the flag the selling screen is not registered, so it cannot be the initial route; the
  // page then starts on the liked boats.
  const isThere = section !== 'sell' || isFSBOInAppEnabled;

  return (
    <Tab.Navigator
      initialRouteName={SECTIONS[isThere ? section : 'liked'].route}
      backBehavior="none"
      tabBar={isGuest ? noTabBar : tabBar}
      screenOptions={SCREEN_OPTIONS}
    >
      <Tab.Screen name={SECTIONS.liked.route} component={SavedBoatsScreen} />
      <Tab.Screen name={SECTIONS.saved.route} component={SavedSearchesScreen} />
      {isFSBOInAppEnabled && <Tab.Screen name={SECTIONS.sell.route} component={SellingScreen} />}
      <Tab.Screen name={SECTIONS.inbox.route} component={MessagesScreen} />
    </Tab.Navigator>
  );
};
