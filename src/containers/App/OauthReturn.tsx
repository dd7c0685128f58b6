import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { navigate, SCREENS } from '@/navigation';

/** Where a hosted sign-in page returns to: the user goes on from where they were. */
export const OauthLogIn = () => {
  const navigation = useNavigation();
  useEffect(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else navigate(SCREENS.MAIN_TABS);
  }, [navigation]);
  return null;
};

/** Where the hosted sign-out page returns to. */
export const OauthLogOut = () => {
  useEffect(() => navigate(SCREENS.LANDING), []);
  return null;
};
