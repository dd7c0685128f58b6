import { HTTP_STATUS } from '@/constants/http';
import { network } from '@/platform/network';
import { isOfFormerUser, requestErrorOf, userHasLeft } from '@/utils/http';
import { isCurrentSession, sessionNumber } from '@/utils/http/currentSession';

const isRefused = (failure: unknown) => {
  const status = requestErrorOf(failure)?.response?.status ?? 0;
  return status >= HTTP_STATUS.BAD_REQUEST && status < HTTP_STATUS.INTERNAL_SERVER_ERROR;
};

/** Resolves once the device is not known to be offline. */
const online = () =>
  new Promise<void>((resolve) => {
    if (network.getState() !== false) return resolve();
    const stop = network.onChange((isConnected) => {
      if (!isConnected) return;
      stop();
      resolve();
    });
  });

/**
 * Sends a change. If that fails, only the response may have been lost, so `find` looks for the
 * result on the server. The check waits until the device is online, because the offline notice
 * would cover any message about the outcome.
 */
export const sendOrFind = async <Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | false | undefined>,
): Promise<Result> => {
  const session = sessionNumber();
  try {
    return await send();
  } catch (failure) {
    if (isOfFormerUser(failure) || isRefused(failure)) throw failure;
    const ask = async () => {
      await online();
      return isCurrentSession(session) ? find() : undefined;
    };
    const found = await ask()
      // The device may have noticed only now that it is offline.
      .catch(() => (network.getState() === false ? ask() : undefined))
      .catch(() => undefined);
    if (!isCurrentSession(session)) throw userHasLeft();
    if (!found) throw failure;
    return found;
  }
};
