/*
 * Adapts the native consent module to the `ConsentService` interface that the rest of the app
 * uses. Most calls pass straight through, but bare purposes are wrapped in a status object and the
 * event subscription is turned into an unsubscribe function.
 */
import { requireNativeModule } from 'expo';

import type { ConsentService, Purposes } from './types';

type NativeService = Omit<ConsentService, 'getUserStatus' | 'onChanged'> & {
  getPurposes(): Promise<Purposes>;
  addListener(event: 'onChange', listener: () => void): { remove(): void };
};

/**
 * Throws on import when the build lacks the module, so `service.ts` requires this file only if
 * both keys are set.
 */
const service = requireNativeModule<NativeService>('ConsentService');

export const consent: ConsentService = {
  initialise: (apiKey, noticeId) => service.initialise(apiKey, noticeId),
  getRegulation: () => service.getRegulation(),
  shouldCollectStatus: () => service.shouldCollectStatus(),
  agreeToAll: () => service.agreeToAll(),
  setUpInterface: () => service.setUpInterface(),
  showNotice: () => service.showNotice(),
  showPreferences: () => service.showPreferences(),
  getUserStatus: async () => ({ purposes: await service.getPurposes() }),
  onChanged: (listener) => {
    const subscription = service.addListener('onChange', listener);
    return () => subscription.remove();
  },
};
