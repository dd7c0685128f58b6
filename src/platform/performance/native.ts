/*
 * Wraps Firebase traces and HTTP metrics. Each is started before it is handed out, so what remains
 * for the caller is to add details and stop it. Data collection is switched with the consent to
 * analytics.
 */
import * as firebase from '@react-native-firebase/perf';

import { onRefusal } from '@/platform/consent/refusals';

import type { Performance } from './types';

const service = firebase.getPerformance();
onRefusal('analytics', (isRefused) => {
  service.dataCollectionEnabled = !isRefused;
});

type HttpMethod = Parameters<typeof firebase.httpMetric>[2];

export const performance: Performance = {
  startTrace: async (name) => {
    const trace = firebase.trace(service, name);
    await trace.start();
    return {
      putAttribute: (attribute, value) => trace.putAttribute(attribute, value),
      stop: async () => void (await trace.stop()),
    };
  },
  startHttpMetric: async (url, method) => {
    // The SDK's type lists the methods in capitals, so "get" is passed on as "GET".
    const metric = firebase.httpMetric(service, url, method.toUpperCase() as HttpMethod);
    await metric.start();
    return {
      setStatus: (code) => metric.setHttpResponseCode(code),
      setContentType: (type) => metric.setResponseContentType(type),
      stop: async () => void (await metric.stop()),
    };
  },
};
