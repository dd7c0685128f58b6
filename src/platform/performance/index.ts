import { hasRefused } from '@/platform/consent/refusals';

import { performance as service } from './service';
import type { HttpMetric, Performance, Trace } from './types';

/** Measures nothing. */
const SILENT: Trace & HttpMetric = {
  putAttribute: () => {},
  setStatus: () => {},
  setContentType: () => {},
  stop: async () => {},
};

export const performance: Performance = {
  startTrace: async (name) => (hasRefused('analytics') ? SILENT : service.startTrace(name)),
  startHttpMetric: async (url, method) =>
    hasRefused('analytics') ? SILENT : service.startHttpMetric(url, method),
};
export type * from './types';
