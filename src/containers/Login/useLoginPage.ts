/*
 * Runs the sign-in card as a stack of visited pages, the last being the one shown. Moving on
 * appends a page and going back removes one; at the first page, going back closes the modal or
 * leaves the screen. The typed address lives in a ref and is copied to state with each move, so
 * that the next form starts with it.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState, type ComponentRef } from 'react';
import type { View } from 'react-native';

import { PROVIDERS } from '@/constants/providers';
import { navigate, SCREENS } from '@/navigation';
import { useBackKey } from '@/platform/backKey';
import { useAppDispatch } from '@/store/hooks';
import { clearUserPendingActions, promptGuestSignup } from '@/store/slices/app';
import { FIREBASE_EVENTS, logSignUp, SCREEN_NAMES, sendEvent } from '@/utils/analytics';

import { LANDING_PAGES, PAGE_TYPES, type PageType } from './pages';

export interface LoginPageOptions {
  pageStart?: PageType;
  isModal?: boolean;
}

const { CREATE, FORGOT_PASSWORD, FORGOT_PASSWORD_SUCCESS, LOGIN } = PAGE_TYPES;
const { SIGNUP_SUCCESS } = PAGE_TYPES;
/**
 * Pages whose footer leads to the login form; from other pages that are not landing pages it leads
 * to account creation.
 */
const TO_LOG_IN: PageType[] = [CREATE, FORGOT_PASSWORD_SUCCESS, SIGNUP_SUCCESS];

/** The pages of the sign-in card, with the way back through those already seen. */
export const useLoginPage = ({ pageStart = LOGIN, isModal = false }: LoginPageOptions) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Holds at least the start page, because going back shortens it only when it has more than one
  // entry.
  const [visited, setVisited] = useState<readonly PageType[]>([pageStart]);
  const footerWrapperRef = useRef<ComponentRef<typeof View>>(null);
  const [footerPosition, setFooterPosition] = useState<number | null>(null);
  const page = visited.at(-1) ?? pageStart;
  // Being a ref, it takes each keystroke without drawing the card again.
  const typedEmail = useRef('');
  const [knownEmail, setKnownEmail] = useState('');

  const visitPages = (pages: readonly PageType[]) => {
    setVisited(pages);
    setKnownEmail(typedEmail.current);
  };

  const toggleForm = (next: PageType) => {
    if (next === SIGNUP_SUCCESS) logSignUp(PROVIDERS.EMAIL).catch(() => {});
    if (next === FORGOT_PASSWORD) sendEvent(FIREBASE_EVENTS.FORGOT_PASSWORD);
    visitPages([...visited, next]);
  };

  // Closing the prompt also discards the action (a like, a save) that required the sign-in.
  const closeModal = () => {
    dispatch(promptGuestSignup(false));
    dispatch(clearUserPendingActions());
  };

  // From login and then create, the first press returns to login; the next closes the modal or
  // leaves the screen. Each branch returns true, the React Native sign that the press was dealt
  // with.
  const handleBackPress = () => {
    if (visited.length > 1) visitPages(visited.slice(0, -1));
    else if (isModal) closeModal();
    else navigation.goBack();
    return true;
  };
  useBackKey(handleBackPress, useIsFocused());

  const handleFooterLinkPress = () => {
    // Records the intent and falls through: login is not a landing page, so the last branch then
    // opens account creation.
    if (page === LOGIN) {
      const screen_name = SCREEN_NAMES.CREATE_ACCOUNT_SCREEN;
      sendEvent(FIREBASE_EVENTS.CREATE_ACCOUNT_INTENT, { screen_name });
    }
    if (LANDING_PAGES.includes(page)) {
      navigate(SCREENS.TERMS);
      // Hides the prompt but, unlike closing the modal, leaves the pending action in place.
      dispatch(promptGuestSignup(false));
    } else {
      toggleForm(TO_LOG_IN.includes(page) ? LOGIN : CREATE);
    }
  };

  // Called for the card: its footer moves whenever the form grows.
  const handleOnLayout = () =>
    footerWrapperRef.current?.measureInWindow((_x, y, _width, height) =>
      setFooterPosition(y + height),
    );

  return {
    page,
    /** Changes with every move, also between two visits of one page. */
    visit: visited.length,
    former: visited.at(-2),
    sharedEmail: {
      known: knownEmail,
      remember: (email: string) => {
        typedEmail.current = email;
      },
    },
    toggleForm,
    handleBackPress,
    closeModal,
    handleFooterLinkPress,
    footerWrapperRef,
    footerPosition,
    handleOnLayout,
  };
};
