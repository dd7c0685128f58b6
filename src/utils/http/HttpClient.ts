import { AxiosError, create as createSender } from 'axios';
import type {
  AxiosInstance,
  AxiosRequestConfig,
  AxiosResponse,
  InternalAxiosRequestConfig,
} from 'axios';

import { HTTP_STATUS } from '@/constants/http';

import { isSecured } from './addresses';
import { isChange, readAnswer } from './answers';
import { isCurrentSession, sessionNumber } from './currentSession';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The session that sent the request. */
    session?: number;
    /** Marks a POST that only reads: like a GET, it fails when the response is empty. */
    isQuestion?: boolean;
    /** An error status that the caller handles itself, so it is not reported. */
    expectedRefusal?: number;
  }
}

const RETRIES = 3;
const RETRY_STEP_MS = 1000;
const TIME_LIMIT_MS = 18_000;
/** For requests that carry a photo. */
export const PHOTO_TIME_LIMIT_MS = 60_000;

export { AxiosError as HttpClientError };
export type HttpRequestOptions = AxiosRequestConfig;
export type HttpResponse<Data = unknown> = AxiosResponse<Data>;
/** A request as the request steps see it, the client's defaults merged in. */
export type PreparedRequest = InternalAxiosRequestConfig;

type Defaults = {
  headers: Record<string, string | undefined>;
  params: Record<string, string | undefined>;
};
type RequestStep = (request: PreparedRequest) => PreparedRequest | Promise<PreparedRequest>;
type OnResponse = (response: HttpResponse) => HttpResponse | Promise<HttpResponse>;
type OnFailure = (failure: unknown) => HttpResponse | Promise<HttpResponse>;

type Read = <Data = unknown>(
  url: string,
  options?: HttpRequestOptions,
) => Promise<HttpResponse<Data>>;
type Write = <Data = unknown>(
  url: string,
  body?: unknown,
  options?: HttpRequestOptions,
) => Promise<HttpResponse<Data>>;

export type HttpClient = {
  get: Read;
  delete: Read;
  post: Write;
  put: Write;
  patch: Write;
  interceptors: {
    /** The step registered last runs first. */
    request: { use: (step: RequestStep) => void };
    /** Steps run in the order of their registration, once for each request. */
    response: { use: (onResponse: OnResponse, onFailure?: OnFailure) => void };
  };
  readonly defaults: Readonly<Defaults>;
  /** An absent value takes the default away. */
  setDefault: (group: keyof Defaults, key: string, value: string | undefined) => void;
  setHeader: (name: string, value: string | undefined) => void;
  /** Takes the raw id token. */
  setToken: (token: string | undefined) => void;
};

const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const userHasLeft = () => new AxiosError('The user has left', AxiosError.ERR_CANCELED);

/** Whether a request that ended because its user has left had succeeded on the server. */
export const wasAccepted = (error: unknown): boolean =>
  error instanceof AxiosError
    ? 'wasAccepted' in error
    : error instanceof Error && wasAccepted(error.cause);

/** Whether a request was cancelled because its session ended; no error should be shown then. */
export const isOfFormerUser = (error: unknown): boolean =>
  error instanceof AxiosError
    ? error.code === AxiosError.ERR_CANCELED
    : error instanceof Error && isOfFormerUser(error.cause);

/** Whether a request is tied to its session; public reads, such as searches, are not. */
const isOfSession = (request: HttpRequestOptions) => isSecured(request.url) || isChange(request);

/** Rejects if the request's session has ended, so its result cannot reach the next user. */
const unlessLeft = async <Outcome>(
  request: HttpRequestOptions,
  outcome: Promise<Outcome>,
): Promise<Outcome> => {
  const hasLeft = () => isOfSession(request) && !isCurrentSession(request.session);
  const answer = await outcome.catch((failure: unknown) => {
    throw hasLeft() ? userHasLeft() : failure;
  });
  if (hasLeft()) throw Object.assign(userHasLeft(), { wasAccepted: true });
  return answer;
};

const isUnavailable = (failure: unknown) =>
  failure instanceof AxiosError && failure.response?.status === HTTP_STATUS.SERVICE_UNAVAILABLE;

export const createHttpClient = ({
  baseURL,
  apikey,
}: {
  baseURL: string;
  apikey?: string;
}): HttpClient => {
  const requestSteps: RequestStep[] = [];
  const responseSteps: [OnResponse, OnFailure | undefined][] = [];
  const defaults: Defaults = {
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    params: apikey ? { apikey } : {},
  };

  const prepare = (request: PreparedRequest) =>
    requestSteps.reduceRight(
      async (prepared, step) => step(await prepared),
      Promise.resolve(request),
    );

  // Created on the first request, to keep it out of the app's start-up time.
  let sender: AxiosInstance | undefined;
  const getSender = () => {
    if (!sender) {
      sender = createSender({ baseURL, withCredentials: false, timeout: TIME_LIMIT_MS });
      sender.interceptors.request.use(prepare);
    }
    return sender;
  };

  const send = async (options: HttpRequestOptions, retry = 0): Promise<HttpResponse> => {
    try {
      return readAnswer(
        await getSender().request({
          ...options,
          headers: { ...defaults.headers, ...options.headers },
          params: { ...defaults.params, ...options.params },
        }),
      );
    } catch (failure) {
      if (retry === RETRIES || !isUnavailable(failure)) throw failure;
      await pause((retry + 1) * RETRY_STEP_MS);
      if (!isCurrentSession(options.session)) throw failure;
      return send(options, retry + 1);
    }
  };

  const request = <Data>(wanted: HttpRequestOptions) => {
    const options = { ...wanted, session: sessionNumber() };
    const outcome = responseSteps.reduce(
      (former, [onResponse, onFailure]) => former.then(onResponse, onFailure),
      send(options),
    );
    return unlessLeft(options, outcome) as Promise<HttpResponse<Data>>;
  };

  const read =
    (method: string): Read =>
    (url, options) =>
      request({ ...options, method, url });
  const write =
    (method: string): Write =>
    (url, data, options) =>
      request({ ...options, method, url, data });

  const setDefault: HttpClient['setDefault'] = (group, key, value) => {
    const { [key]: _former, ...others } = defaults[group];
    defaults[group] = value === undefined ? others : { ...others, [key]: value };
  };
  const setHeader: HttpClient['setHeader'] = (name, value) => setDefault('headers', name, value);

  return {
    get: read('get'),
    delete: read('delete'),
    post: write('post'),
    put: write('put'),
    patch: write('patch'),
    interceptors: {
      request: { use: (step) => void requestSteps.push(step) },
      response: {
        use: (onResponse, onFailure) => void responseSteps.push([onResponse, onFailure]),
      },
    },
    defaults,
    setDefault,
    setHeader,
    setToken: (token) => setHeader('Authorization', token),
  };
};
