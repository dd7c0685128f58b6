import { showAlert } from '@/platform/alerts';

/** The sign-in has expired: the only way on is to sign in again. */
export const unauthorizedPrompt = ({ logoutUser }: { logoutUser: () => void }): void =>
  showAlert(
    'Please Login Again',
    "Your session has expired. Please log back in to continue using all of Quaymart's features.",
    [{ text: 'Log In', onPress: logoutUser }],
    { cancelable: false },
  );
