/*
 * Decides by route and keyboard whether the current screen gets a navigation bar, and draws it if
 * so.
 */
import { useRoute } from '@react-navigation/native';

import { SCREENS, TAB_NAMES } from '@/navigation/routes';
import { isAndroid } from '@/shared/constants/platform';
import { useAppSelector } from '@/store/hooks';

import { NavigationBar } from './NavigationBar';

const HIDDEN_ON = [
  SCREENS.LOGIN,
  SCREENS.LANDING,
  SCREENS.SINGLE_LISTING,
  SCREENS.TERMS,
  SCREENS.PRIVACY,
  SCREENS.ONBOARDING,
  SCREENS.EDIT_PROFILE,
  SCREENS.CHANGE_PASSWORD,
  SCREENS.SETTINGS,
  SCREENS.OAUTH_LOGIN,
  SCREENS.OAUTH_LOGOUT,
  SCREENS.QUESTIONNAIRE,
  SCREENS.EDIT_LISTING,
  SCREENS.SUPPORT,
  TAB_NAMES.WEB_FSBO,
];

/**
 * Names match by substring, so a route that merely contains a listed name has no bar either. A
 * message route with id "7" hides it; an absent or empty id keeps it.
 */
const isHiddenOn = (name: string, params?: { id?: string }) =>
  // An open conversation needs the room; without one the route shows a list.
  name === SCREENS.MESSAGE
    ? Boolean(params?.id)
    : HIDDEN_ON.some((hidden) => name.includes(hidden));

export const NavBar = () => {
  const { name, params } = useRoute();
  const isKeyboardShowing = useAppSelector(({ app }) => app.keyboardShowing);

  // The keyboard flag counts on Android alone.
  if ((isKeyboardShowing && isAndroid) || isHiddenOn(name, params)) return null;
  return <NavigationBar />;
};
