import { isGone, requestErrorOf } from '@/utils/http';

/** Timed out, or given up because the user has left. */
const ENDED = ['ECONNABORTED', 'ETIMEDOUT', 'ERR_CANCELED'];

/** Errors not worth a retry: the resource is gone, or the request timed out or was cancelled. */
const isFinal = (error: unknown): boolean =>
  isGone(error) || ENDED.includes(String(requestErrorOf(error)?.code));

/** How often a query tries again. */
export const retryUpTo = (times: number) => (failures: number, error: Error) =>
  failures < times && !isFinal(error);
