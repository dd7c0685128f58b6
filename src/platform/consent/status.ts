/*
 * Keeps the consent choices as JSON in the key-value store and tells listeners about each save.
 * While nothing is stored, a read falls back to the purposes set by a test, then to null.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { testValue } from '@/platform/standIn';

import type { Purposes } from './types';

const STORAGE_KEY = 'consentStatus';

export const PURPOSES = {
  functional: 'Remember your settings',
  analytics: 'Measure how the app is used',
  marketing: 'Show offers that suit you',
} as const;

const listeners = new Set<() => void>();

export const onStatusChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** All purposes on or off. */
export const everyPurpose = (enabled: boolean): Purposes =>
  Object.fromEntries(Object.keys(PURPOSES).map((id) => [id, { enabled }]));

export const readStatus = async (): Promise<Purposes | null> => {
  const text = await keyValueStore.getItem(STORAGE_KEY);
  if (text) return JSON.parse(text);
  return testValue<{ purposes?: Purposes }>('consent', {}).purposes ?? null;
};

export const saveStatus = async (purposes: Purposes) => {
  // Must finish before the listeners run, because the one in `start.ts` reads the status back from
  // the store.
  await keyValueStore.setItem(STORAGE_KEY, JSON.stringify(purposes));
  for (const listener of [...listeners]) listener();
};
