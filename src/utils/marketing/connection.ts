import { PROVIDERS } from '@/constants/providers';

import type { HttpClient } from '../http';
import { guestUsername } from '../session';

interface Connection {
  getAuth(): { provider: string; user: { email: string } };
  http: Pick<HttpClient, 'get'>;
}

let connect: (connection: Connection) => void;
const connected = new Promise<Connection>((resolve) => {
  connect = resolve;
});

/** Called once at start-up, by the module that makes the store. */
export const connectMarketing = (connection: Connection) => connect(connection);

/** The tracker exists before the store does and waits for it when it first needs it. */
export const connection = () => connected;

/** Guests and signed-out users are known by the device's placeholder address. */
export const getAppTrackingUserId = async (): Promise<string> => {
  const { provider, user } = (await connection()).getAuth();
  return (provider !== PROVIDERS.GUEST && user.email) || guestUsername();
};
