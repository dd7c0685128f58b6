import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { isRecord } from '../search/bodyParams';

const saysSomething = (value: unknown) => !isRecord(value) || Object.keys(value).length > 0;

/** Lists that tell by their length, too: a boat with two engines may describe one of them. */
const COUNTED = ['engines'];

/**
 * `null` says nothing: defaults apply to it as to a value that is missing. Nor does an empty record in
 * a list. All else stays to the letter, since much of it is sent back.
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

/**
 * Every route answers with a JSON object: anything else is a failure, whatever its status. Nothing at
 * all, in answer to a change, means done. Who asks for text reads it himself.
 */
export const readAnswer = (response: AxiosResponse): AxiosResponse => {
  const { data, config, request } = response;
  if (config.responseType === 'text') return response;
  if (isRecord(data)) return { ...response, data: withoutNothings(data) };
  if ((data ?? '') === '' && isChange(config)) return { ...response, data: {} };
  const { ERR_BAD_RESPONSE } = AxiosError;
  throw new AxiosError('No JSON object', ERR_BAD_RESPONSE, config, request, response);
};
