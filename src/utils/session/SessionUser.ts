/*
 * Assembles the session record from getters that subclasses supply. Serialize reaches it through
 * toJSON and getUser, so a change to getUser also alters the stored text.
 */
import { deviceInfo } from '@/platform/deviceInfo';

import type { AuthUser, AuthUserRecord } from './types';

/** Whoever uses the app, in the one shape that the session keeps. */
export abstract class SessionUser {
  abstract getUsername(): string;
  abstract getProvider(): string;
  abstract getIdToken(): string;
  abstract getAccessToken(): string;
  abstract getRefreshToken(): string;

  protected getPerson(): AuthUser {
    return { email: this.getUsername() };
  }

  getUser(): AuthUserRecord {
    return {
      user: this.getPerson(),
      idToken: this.getIdToken(),
      authToken: this.getAccessToken(),
      refreshToken: this.getRefreshToken(),
      provider: this.getProvider(),
      deviceID: deviceInfo.getUniqueId(),
    };
  }

  /**
   * JSON.stringify calls this by itself; without it, private fields and function-valued getters
   * would be left out.
   */
  toJSON(): AuthUserRecord {
    return this.getUser();
  }

  serialize(): string {
    return JSON.stringify(this);
  }
}
