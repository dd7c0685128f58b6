import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';

import type { AdEvents } from './types';

export const adEvents: AdEvents = {
  setAdvertiserTracking: async (isOn) => {
    // Android has no tracking switch of its own; the advertising id is what identifies a person.
    await Settings.setAdvertiserTrackingEnabled(isOn);
    Settings.setAdvertiserIDCollectionEnabled(isOn);
    Settings.setAutoLogAppEventsEnabled(isOn);
  },
  logEvent: async (name, params) => AppEventsLogger.logEvent(name, params),
};
