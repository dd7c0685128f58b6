/*
 * Defines the top-level stack: which screens exist, how they load and who can reach them. The
 * ungrouped screens are there for everyone, while the two groups come and go with the hooks in
 * their "if" fields. When such a hook turns false, the navigator drops that group's screens, so a
 * user who signs out cannot stay on one of the signed-in pages.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { enableFreeze, enableScreens } from 'react-native-screens';

import { LandingPage } from '@/containers/Landing/LandingPage';
import { lazyScreen, ScreenFrame } from '@/containers/ScreenLayout/ScreenFrame';
import { SCREENS } from '@/navigation/pages';
import { useIsUserSignedIn, useIsUserSignedOut } from '@/store/hooks';

import { OauthLogIn, OauthLogOut } from './OauthReturn';
import { Tab } from './Tab';

// Screens out of view are neither drawn nor redrawn, in the browser too.
enableScreens(true);
// Both switches run when this module is first imported, thus before the navigator below is
// created.
enableFreeze(true);

/**
 * The const assertion keeps 'none' a literal type; a plain string would not fit the animation
 * option.
 */
const AT_ONCE = { animation: 'none' } as const;

/**
 * LandingPage is the initial route and is imported directly, so the first page does not wait for a
 * module to load.
 */
export const RootStack = createNativeStackNavigator({
  initialRouteName: SCREENS.LANDING,
  screenOptions: { headerShown: false },
  screenLayout: ScreenFrame,
  screens: {
    [SCREENS.LANDING]: { screen: LandingPage, options: AT_ONCE },
    [SCREENS.ONBOARDING]: lazyScreen(
      'OnboardingScreen',
      () => import('@/containers/Onboarding/OnboardingScreen'),
    ),
    [SCREENS.TERMS]: {
      screen: lazyScreen('TermsAndConditions', () => import('@/containers/Legal/LegalScreen')),
      options: AT_ONCE,
    },
    [SCREENS.PRIVACY]: {
      screen: lazyScreen('PrivacyPolicy', () => import('@/containers/Legal/LegalScreen')),
      options: AT_ONCE,
    },
    [SCREENS.THEME_TEST]: lazyScreen(
      'ThemeTestScreen',
      () => import('@/containers/Showroom/themeTest/ThemeTestScreen'),
    ),
  },
  groups: {
    SignedOut: {
      if: useIsUserSignedOut,
      screens: {
        [SCREENS.LOGIN]: {
          screen: lazyScreen('LoginPage', () => import('@/containers/Login/LoginPage')),
          options: AT_ONCE,
        },
      },
    },
    SignedIn: {
      if: useIsUserSignedIn,
      screens: {
        [SCREENS.MAIN_TABS]: Tab,
        [SCREENS.SINGLE_LISTING]: {
          screen: lazyScreen(
            'BoatDetailScreenWrapper',
            () => import('@/containers/BoatDetails/BoatDetailsScreen'),
          ),
          // Gives each boat a screen of its own: opening boat 12 from boat 7 adds a page instead
          // of changing the params of the one in view, and going back returns to boat 7.
          getId: ({ params }: { params?: { boatId?: string } }) => params?.boatId,
          options: { fullScreenGestureEnabled: true },
        },
        [SCREENS.SELL]: {
          screen: lazyScreen('WebFSBO', () => import('@/containers/WebSell/WebFSBO')),
          options: AT_ONCE,
        },
        [SCREENS.OAUTH_LOGIN]: OauthLogIn,
        [SCREENS.OAUTH_LOGOUT]: OauthLogOut,
        [SCREENS.QUESTIONNAIRE]: lazyScreen(
          'QuestionnaireScreen',
          () => import('@/containers/Questionnaire/QuestionnaireScreen'),
        ),
      },
    },
  },
});
