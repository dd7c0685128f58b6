import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { isRecord } from '../search/bodyParams';

const saysSomething = (value: unknown) => !isRecord(value) || Object.keys(value).length > 0;

/** Lists that keep their empty objects, because the length matters (the number of engines). */
const COUNTED = ['engines'];

/**
 * Removes nulls, so that defaults apply as for missing values, and empty objects from lists.
 * Everything else stays unchanged, since much of it is sent back to the server.
 */
const withoutNothings = (value: unknown, name = ''): unknown => {
  if (Array.isArray(value)) {
    const list = value.filter((one) => one !== null).map((one) => withoutNothings(one));
    return COUNTED.includes(name) ? list : list.filter(saysSomething);
  }
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, one]) => one !== null)
      .map(([key, one]) => [key, withoutNothings(one, key)]),
  );
};

export const isChange = ({ method, isQuestion }: AxiosRequestConfig) =>
  method?.toLowerCase() !== 'get' && !isQuestion;

/** A network's sign-in page, for example, which comes in place of the server's answer. */
const isWebPage = (data: unknown) => typeof data === 'string' && /^\s*</.test(data);

/**
 * Requires a JSON object as the response body, whatever the status. Exceptions: a write counts as
 * success whatever it answers but a web page, and `responseType: 'text'` is passed through.
 */
export const readAnswer = (response: AxiosResponse): AxiosResponse => {
  const { data, config, request } = response;
  if (config.responseType === 'text') return response;
  if (isRecord(data)) return { ...response, data: withoutNothings(data) };
  if (isChange(config) && !isWebPage(data)) return { ...response, data: {} };
  const { ERR_BAD_RESPONSE } = AxiosError;
  throw new AxiosError('No JSON object', ERR_BAD_RESPONSE, config, request, response);
};
