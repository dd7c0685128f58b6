import { API_STATUS, HTTP_STATUS } from '@/constants/http';
import { crashReports } from '@/platform/crashReports';

import { HttpClientError } from './HttpClient';

export type ApiErrorBody = { statusCode: number; error: string; message: string };
export type ApiStatusEnvelope = { status?: string; error?: { message?: string } };

const record = (error: unknown, context?: string) => {
  crashReports.recordError(error, context).catch(() => {});
};

const isApiErrorBody = (body: unknown): body is ApiErrorBody =>
  typeof body === 'object' && body !== null && 'statusCode' in body && body.statusCode != null;

/** The failed request that led to an error. */
export const requestErrorOf = (error: unknown): HttpClientError | undefined => {
  if (error instanceof HttpClientError) return error;
  return error instanceof Error ? requestErrorOf(error.cause) : undefined;
};

/** Whether a request failed because what it asked about is no longer there. */
export const isGone = (error: unknown): boolean =>
  requestErrorOf(error)?.response?.status === HTTP_STATUS.NOT_FOUND;

/** Records the failure and gives the error to throw. */
export const handleApiError = (error: unknown, fallback: string, context?: string): Error => {
  const message = (error as { message?: string } | null | undefined)?.message;
  const result = new Error(message ?? fallback, { cause: error });
  record(result, context);
  return result;
};

/** What the backend says about a failure that came in an envelope. */
export const handleApiResponseError = (
  body: ApiStatusEnvelope | undefined,
  fallback: string,
): string => (body?.status === API_STATUS.ERROR && body.error?.message) || fallback;

/** The message of the backend's answer to a failed request, if there is one. */
export const backendMessage = (error: unknown): string | undefined => {
  const body = error instanceof HttpClientError ? error.response?.data : undefined;
  const message = (body as Partial<ApiErrorBody> | undefined)?.message;
  return typeof message === 'string' && message ? message : undefined;
};

/** Records what the backend said and throws the text that callers may show. */
export const handleQuaymartAPIError = ({
  apiError,
  defaultErrorMessage = 'Unknown error',
  context,
  overrideErrorMessage,
}: {
  apiError: unknown;
  defaultErrorMessage?: string;
  context?: string;
  overrideErrorMessage?: string;
}): never => {
  if (!(apiError instanceof Error)) throw new Error(defaultErrorMessage);

  const body = apiError instanceof HttpClientError ? apiError.response?.data : undefined;
  if (isApiErrorBody(body)) {
    const message = `${body.statusCode} ${body.error}: ${body.message}`;
    record(new Error(message, { cause: apiError }), context);
    throw new Error(overrideErrorMessage || defaultErrorMessage || message, { cause: apiError });
  }
  if (apiError instanceof HttpClientError) {
    const message = apiError.message || defaultErrorMessage;
    record(new Error(message, { cause: apiError }), context);
    throw new Error(overrideErrorMessage || message, { cause: apiError });
  }
  record(apiError, context);
  throw new Error(overrideErrorMessage || apiError.message, { cause: apiError });
};
