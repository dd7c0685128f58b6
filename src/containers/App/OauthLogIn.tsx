import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Where a hosted sign-in page returns to: the user goes on from where they were. */
export const OauthLogIn = () => {
  const navigation = useNavigation();
  useEffect(() => {
    if (navigation.canGoBack()) navigation.goBack();
  }, [navigation]);
  return null;
};
