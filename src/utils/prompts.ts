import { showAlert } from '@/platform/alerts';
import type { AlertButton } from '@/platform/alerts';
import { links } from '@/platform/links';
import { setting } from '@/platform/settings';

/** Only a press on one of its buttons closes the dialog. */
const insist = (title: string, message: string, buttons: AlertButton[]): void =>
  showAlert(title, message, buttons, { cancelable: false });

const settingsLink = () => void links.open(setting('LOCATION_HELP_URL'));

/** The app may not read the device's position. */
export const locationDenied = (): void =>
  insist(
    'Unable to gain location access',
    'Please enable location services for Quaymart in order to use location related features.',
    [
      { text: 'Continue without location', style: 'cancel' },
      { text: 'Enable', onPress: settingsLink },
    ],
  );

/** The device cannot tell its position. */
export const locationUnavailable = (): void =>
  insist(
    'Unable to determine location',
    "Please make sure your phone's location services are turned on.",
    [{ text: 'OK' }],
  );

/** The sign-in has expired: the only way on is to sign in again. */
export const unauthorizedPrompt = ({ logoutUser }: { logoutUser: () => void }): void =>
  insist(
    'Please Login Again',
    "Your session has expired. Please log back in to continue using all of Quaymart's features.",
    [{ text: 'Log In', onPress: logoutUser }],
  );
