/*
 * Implements `AdEvents` without an SDK: both methods resolve and do nothing themselves.
 */
import { recorded } from '@/platform/standIn';

import type { AdEvents } from './types';

export const adEvents: AdEvents = recorded('facebook', {
  setAdvertiserTracking: async () => {},
  logEvent: async () => {},
});
