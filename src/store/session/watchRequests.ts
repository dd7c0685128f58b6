import { HTTP_STATUS } from '@/constants/http';
import { crashReports } from '@/platform/crashReports';
import { onPromptAuthExpiration } from '@/store/slices/auth';
import { HttpClientError, isSecured, userHasLeft, withoutEmail } from '@/utils/http';
import type { HttpClient, HttpResponse } from '@/utils/http';
import { isCurrentSession } from '@/utils/http/currentSession';

import type { AppDispatch } from '../types';

const REFUSALS: number[] = [HTTP_STATUS.UNAUTHORIZED, HTTP_STATUS.FORBIDDEN];

const record = (failure: unknown, label: string) => {
  crashReports.log(label).catch(() => {});
  crashReports.recordError(failure, label).catch(() => {});
};

const onFulfilled = (response: HttpResponse) => response;

const getOnRejected =
  (dispatch: AppDispatch, prompt: typeof onPromptAuthExpiration) =>
  async (failure: unknown): Promise<never> => {
    const { response, config } =
      failure instanceof HttpClientError ? failure : { response: undefined, config: undefined };
    if (!response) {
      record(failure, 'Unknown error');
      throw failure;
    }
    const { status } = response;
    const isExpected = status === config?.expectedRefusal;
    // A failure of the previous user's request is not reported and must not end this session.
    if (!isExpected && isCurrentSession(config?.session)) {
      const label = HTTP_STATUS[status] ?? `Error code ${status}`;
      record(failure, `${label} ${withoutEmail(config?.url)}`);
      if (REFUSALS.includes(status)) dispatch(prompt(true));
    }
    throw failure;
  };

const watched = new WeakSet<HttpClient>();
let ending = 0;

/** While a session ends, the screens still mounted must not fetch its data anew. */
export const withoutSecuredRequests = async (work: () => Promise<void>): Promise<void> => {
  ending += 1;
  await work().finally(() => {
    ending -= 1;
  });
};

/** Installs the session's interceptors, once per client however often it is called. */
export const watchRequests = (http: HttpClient, dispatch: AppDispatch): void => {
  if (watched.has(http)) return;
  watched.add(http);
  http.interceptors.request.use((request) => {
    if (ending > 0 && isSecured(request.url)) throw userHasLeft();
    return request;
  });
  http.interceptors.response.use(onFulfilled, getOnRejected(dispatch, onPromptAuthExpiration));
};
