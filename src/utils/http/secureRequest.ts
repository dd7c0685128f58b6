import { AxiosHeaders } from 'axios';

import { crashReports } from '@/platform/crashReports';
import { setting } from '@/platform/settings';
import { signIn } from '@/platform/signIn';

import { isSecured } from './addresses';
import { isCurrentSession } from './currentSession';
import { userHasLeft, type HttpClient, type PreparedRequest } from './HttpClient';

type TokenHolder = Pick<HttpClient, 'defaults' | 'setToken'>;

const withCurrentToken = async (client: TokenHolder, request: PreparedRequest) => {
  const { apikey: _key, ...params } = request.params ?? {};
  const headers = AxiosHeaders.from(request.headers);
  const carried = client.defaults.headers.Authorization;
  const { idToken } = await signIn.currentSession();
  if (!isCurrentSession(request.session)) throw userHasLeft();
  // Updates the default token only if no sign-in or sign-out changed it during the renewal.
  if (carried && idToken !== carried && client.defaults.headers.Authorization === carried) {
    client.setToken(idToken);
  }
  headers.set('Authorization', idToken);
  return { ...request, baseURL: setting('LISTING_API_BASE_URL'), params, headers };
};

/** Puts the current id token on requests to secured routes; without a session they fail unsent. */
export const createSecureRequestInterceptor =
  (client: TokenHolder) =>
  async (request: PreparedRequest): Promise<PreparedRequest> => {
    if (!isSecured(request.url)) return request;
    try {
      return await withCurrentToken(client, request);
    } catch (error) {
      crashReports.recordError(error, 'Security Header Error').catch(() => {});
      throw error;
    }
  };
