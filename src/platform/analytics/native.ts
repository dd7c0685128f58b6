/*
 * Passes analytics calls to Firebase through one service instance, created on import. Collection
 * has two controls: the native gate and the user's refusal of the analytics purpose.
 */
import * as firebase from '@react-native-firebase/analytics';
import { requireNativeModule } from 'expo';

import { onRefusal } from '@/platform/consent/refusals';

import type { Analytics } from './types';

const gate = requireNativeModule<{ releaseGate(): void }>('FirebaseAnalyticsGate');
const service = firebase.getAnalytics();

/**
 * The last reported choice. Refusing switches collection off and a later consent switches it on
 * again, but a consent with no refusal before it changes nothing, so the gate stays in charge.
 */
let wasRefused = false;
onRefusal('analytics', (isRefused) => {
  // Until the user first refuses, only `releaseGate` switches collection on.
  if (isRefused || wasRefused) void firebase.setAnalyticsCollectionEnabled(service, !isRefused);
  wasRefused = isRefused;
});

export const analytics: Analytics = {
  logEvent: async (name, params) => firebase.logEvent(service, name, params),
  logScreenView: (params) => firebase.logScreenView(service, params),
  logSignUp: (params) => firebase.logSignUp(service, params),
  logCampaignDetails: (params) => firebase.logCampaignDetails(service, params),
  setUserId: (id) => firebase.setUserId(service, id),
  setUserProperty: (name, value) => firebase.setUserProperties(service, { [name]: value }),
  setDefaultEventParameters: async (params) => {
    // The SDK merges new parameters into the old ones; only null clears those.
    await firebase.setDefaultEventParameters(service, null as never);
    await firebase.setDefaultEventParameters(service, params);
  },
  // Firebase may give null here; callers get an empty string, as the `Analytics` type promises.
  getAppInstanceId: async () => (await firebase.getAppInstanceId(service)) ?? '',
  releaseGate: async () => gate.releaseGate(),
};
