import { HTTP_STATUS } from '@/shared/constants/http';
import { HttpClientError } from '@/utils/http';

const TIMED_OUT = ['ECONNABORTED', 'ETIMEDOUT'];

/** What is gone stays gone, and who has waited to the end once hears of it. */
const isFinal = (error: unknown): boolean => {
  if (!(error instanceof HttpClientError)) return error instanceof Error && isFinal(error.cause);
  return error.response?.status === HTTP_STATUS.NOT_FOUND || TIMED_OUT.includes(String(error.code));
};

/** How often a query tries again. */
export const retryUpTo = (times: number) => (failures: number, error: Error) =>
  failures < times && !isFinal(error);
