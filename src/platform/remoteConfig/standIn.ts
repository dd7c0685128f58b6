/*
 * Answers remote configuration from memory: a fetch takes its values from a test value, and reads
 * lay them over the defaults.
 */
import { recorded, testValue } from '@/platform/standIn';

import type { RemoteConfig } from './types';

let defaults: Record<string, string> = {};
let active: Record<string, string> = {};

/**
 * Fetched values win: defaults { a: '1', b: '2' } under active { a: '3' } give { a: '3', b: '2' }.
 */
const all = () => ({ ...defaults, ...active });

export const remoteConfig: RemoteConfig = recorded('firebase', {
  setMinimumFetchInterval: async () => {},
  setDefaults: async (values: Record<string, string | number | boolean>) => {
    defaults = Object.fromEntries(
      Object.entries(values).map(([key, value]) => [key, String(value)]),
    );
  },
  fetchAndActivate: async () => {
    // Thrown before `active` changes, so the values of the last fetch stay in force.
    if (testValue('remoteConfigFails', false)) throw new Error('No remote configuration');
    const before = active;
    active = testValue('remoteConfig', {});
    return JSON.stringify(before) !== JSON.stringify(active);
  },
  getAll: async () => all(),
  getValue: async (key: string) => all()[key] ?? '',
});
