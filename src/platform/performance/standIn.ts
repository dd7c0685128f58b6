/*
 * Notes performance calls instead of measuring. Each note from a trace repeats its name, and each
 * from a metric its url and method, so that it shows which measurement it belongs to.
 */
import { note, recorded } from '@/platform/standIn';

import type { HttpMetric, Performance, Trace } from './types';

export const performance: Performance = recorded('firebase', {
  startTrace: async (name: string): Promise<Trace> => ({
    putAttribute: (attribute, value) => note('firebase.trace.putAttribute', name, attribute, value),
    stop: async () => note('firebase.trace.stop', name),
  }),
  startHttpMetric: async (url: string, method: string): Promise<HttpMetric> => ({
    setStatus: (code) => note('firebase.httpMetric.setStatus', url, method, code),
    setContentType: (type) => note('firebase.httpMetric.setContentType', url, method, type),
    stop: async () => note('firebase.httpMetric.stop', url, method),
  }),
});
