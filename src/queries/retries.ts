import { HTTP_STATUS } from '@/shared/constants/http';
import { HttpClientError } from '@/utils/http';

/** Timed out, or given up because the user has left. */
const ENDED = ['ECONNABORTED', 'ETIMEDOUT', 'ERR_CANCELED'];

const clientError = (error: unknown): HttpClientError | undefined => {
  if (error instanceof HttpClientError) return error;
  return error instanceof Error ? clientError(error.cause) : undefined;
};

export const isGone = (error: unknown): boolean =>
  clientError(error)?.response?.status === HTTP_STATUS.NOT_FOUND;

/** What is gone stays gone, and who has waited to the end once hears of it. */
const isFinal = (error: unknown): boolean =>
  isGone(error) || ENDED.includes(String(clientError(error)?.code));

/** How often a query tries again. */
export const retryUpTo = (times: number) => (failures: number, error: Error) =>
  failures < times && !isFinal(error);
