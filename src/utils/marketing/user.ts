import { PROVIDERS } from '@/shared/constants/providers';

import { guestUsername } from '../session';

import { connection } from './connection';

/** Guests and signed-out users are known by the device's placeholder address. */
export const getAppTrackingUserId = async (): Promise<string> => {
  const { provider, user } = (await connection()).getAuth();
  return (provider !== PROVIDERS.GUEST && user.email) || guestUsername();
};
