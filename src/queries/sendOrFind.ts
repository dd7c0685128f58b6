import { HTTP_STATUS } from '@/shared/constants/http';
import { isOfFormerUser, requestErrorOf } from '@/utils/http';

const isRefused = (failure: unknown) => {
  const status = requestErrorOf(failure)?.response?.status ?? 0;
  return status >= HTTP_STATUS.BAD_REQUEST && status < HTTP_STATUS.INTERNAL_SERVER_ERROR;
};

/**
 * Sends a change. Only its answer may get lost: what the server holds decides whether it has failed.
 * `find` answers with what the change has left there.
 */
export const sendOrFind = async <Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | false | undefined>,
): Promise<Result> => {
  try {
    return await send();
  } catch (failure) {
    if (isOfFormerUser(failure) || isRefused(failure)) throw failure;
    const found = await find().catch(() => false as const);
    if (!found) throw failure;
    return found;
  }
};
