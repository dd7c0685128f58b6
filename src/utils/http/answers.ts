import { AxiosError, type AxiosRequestConfig, type AxiosResponse } from 'axios';

import { isRecord } from '../search/bodyParams';

/** `null` says nothing: defaults apply to it as to a value that is missing. */
const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((one) => one !== null).map(withoutNulls);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, one]) => one !== null)
      .map(([key, one]) => [key, withoutNulls(one)]),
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
  if (isRecord(data)) return { ...response, data: withoutNulls(data) };
  if ((data ?? '') === '' && isChange(config)) return { ...response, data: {} };
  const { ERR_BAD_RESPONSE } = AxiosError;
  throw new AxiosError('No JSON object', ERR_BAD_RESPONSE, config, request, response);
};
