/*
 * Implements `Analytics` without Firebase: the methods resolve and do nothing themselves, except
 * that `getAppInstanceId` asks `testValue` for its answer.
 */
import { recorded, testValue } from '@/platform/standIn';

import type { Analytics } from './types';

export const analytics: Analytics = recorded('firebase', {
  logEvent: async () => {},
  logScreenView: async () => {},
  logSignUp: async () => {},
  logCampaignDetails: async () => {},
  setUserId: async () => {},
  setUserProperty: async () => {},
  setDefaultEventParameters: async () => {},
  getAppInstanceId: async () => testValue('appInstanceId', ''),
  releaseGate: async () => {},
});
