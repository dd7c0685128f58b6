/*
 * Plays the marketing service in memory. Module variables keep the latest config, e-mail and push.
 * A `push` test event and an opened tracked link both end in the config's `onLink`; before
 * `initialise` there is no config, so their links go nowhere.
 */
import { onTestEvent, recorded, testValue } from '@/platform/standIn';

import type { InAppMessage, Marketing, MarketingConfig, MarketingFields } from './types';

let config: MarketingConfig | undefined;
let email: string | null = null;
let lastPush: MarketingFields | null | undefined;
/**
 * Keyed by the message object itself, not by an id, so a mark holds for as long as `testValue`
 * gives the same objects.
 */
const settled = new Map<InAppMessage, 'read' | 'removed'>();

onTestEvent<{ url: string; payload: MarketingFields }>('push', ({ url, payload }) => {
  // Stored before the link is reported, so that whoever handles the link can already read the
  // payload.
  lastPush = payload;
  config?.onLink(url, 'push');
});

export const marketing: Marketing = recorded('iterable', {
  initialise: async (_key: string, next: MarketingConfig) => {
    config = next;
    return true;
  },
  setEmail: async (next: string | null) => {
    email = next;
  },
  getEmail: async () => email,
  updateUser: async () => {},
  disableDevice: async () => {},
  getDeviceId: async () => testValue('iterableDeviceId', ''),
  trackEvent: async () => {},
  getLastPushPayload: async () => lastPush ?? testValue<MarketingFields | null>('lastPush', null),
  getInAppMessages: async () =>
    testValue<InAppMessage[]>('inAppMessages', [])
      .filter((message) => settled.get(message) !== 'removed')
      .map((message) => (settled.has(message) ? Object.assign(message, { read: true }) : message)),
  markRead: async (message: InAppMessage) => void settled.set(message, 'read'),
  removeMessage: async (message: InAppMessage) => void settled.set(message, 'removed'),
  openTrackedLink: async (url: string) => {
    // A url without an entry in `trackedLinks` is its own target.
    config?.onLink(testValue<Record<string, string>>('trackedLinks', {})[url] ?? url, 'appLink');
  },
});
