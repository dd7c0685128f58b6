import { deviceInfo } from '@/platform/deviceInfo';
import { randomUUID } from '@/platform/randomId';
import { EMAIL_PLACEHOLDER, PROVIDERS } from '@/shared/constants/providers';

import { SessionUser } from './SessionUser';

/** The user name under which the services know this device while nobody has an account on it. */
export const guestUsername = () => `${deviceInfo.getUniqueId()}${EMAIL_PLACEHOLDER}`;

/** Made on the device, without an account. */
export class GuestUser extends SessionUser {
  readonly #tokens = { authToken: randomUUID(), identityToken: randomUUID() };

  getUsername = guestUsername;
  getProvider = () => PROVIDERS.GUEST;
  getIdToken = () => this.#tokens.identityToken;
  getAccessToken = () => this.#tokens.authToken;
  getRefreshToken = () => '';
}
