/*
 * Measures HTTP calls as performance metrics. The request step starts a metric and leaves it in
 * the request's `context`; the success and error steps find it again through `response.config`,
 * fill it in and stop it. Trouble with the measuring is reported and goes no further, so requests
 * proceed and a failure reaches its caller unchanged.
 */
import { Axios } from 'axios';

import { crashReports } from '@/platform/crashReports';
import { performance } from '@/platform/performance';
import type { HttpMetric } from '@/platform/performance';

import { loggers } from '../logging';

import { withoutEmail } from './addresses';
import { HttpClientError } from './HttpClient';
import type { HttpResponse, PreparedRequest } from './HttpClient';

/**
 * Widens the axios config type, so that the metric can travel with the request and be read back
 * from the response.
 */
declare module 'axios' {
  interface AxiosRequestConfig {
    context?: { httpMetric: HttpMetric };
  }
}

/**
 * The log gets `failure` and the crash report gets `recorded`. They differ only when a third
 * argument is given: the error step logs the measuring error but records the request's own
 * failure.
 */
const report = (failure: unknown, context: string, recorded: unknown = failure) => {
  loggers.firebase.error(context, failure);
  crashReports.recordError(recorded, context).catch(() => {});
};

export const networkTracingRequest = async (request: PreparedRequest): Promise<PreparedRequest> => {
  const { url, baseURL, method } = request;
  if (!url || !method) return request;
  try {
    // Joins base URL and path, then masks e-mails before the address leaves for the performance
    // service. Params held apart from the url are not passed in, so they do not become part of the
    // metric's address.
    const address = withoutEmail(new Axios().getUri({ url, baseURL }));
    const httpMetric = await performance.startHttpMetric(address, method.toUpperCase());
    request.context = { httpMetric };
  } catch (error) {
    report(error, 'Error on the Network Tracing Request function');
  }
  return request;
};

/** Without an answer there is nothing to measure. */
const finishMetric = async (response: HttpResponse | undefined) => {
  const metric = response?.config.context?.httpMetric;
  if (!response || !metric) return;
  metric.setStatus(response.status);
  metric.setContentType(String(response.headers['content-type'] ?? ''));
  await metric.stop();
};

export const networkTracingResponseSuccess = async (
  response: HttpResponse,
): Promise<HttpResponse> => {
  await finishMetric(response).catch((error: unknown) =>
    report(error, 'Error on the Network Tracing Response Success function'),
  );
  return response;
};

export const networkTracingResponseError = async (failure: unknown): Promise<never> => {
  // Failures of other kinds carry no response here, so `finishMetric` returns without doing
  // anything.
  const response = failure instanceof HttpClientError ? failure.response : undefined;
  await finishMetric(response).catch((error: unknown) =>
    report(error, 'Error on the Network Tracing Response Error function', failure),
  );
  throw failure;
};
