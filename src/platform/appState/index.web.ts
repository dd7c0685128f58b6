import { onTestEvent } from '@/platform/standIn';

import type { AppState, AppStateName } from './types';

const listeners = new Set<(state: AppStateName) => void>();
const page = (): AppStateName =>
  globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';
let state = page();

const change = (next: AppStateName) => {
  if (next === state) return;
  state = next;
  for (const listener of [...listeners]) listener(next);
};
globalThis.document?.addEventListener('visibilitychange', () => change(page()));
onTestEvent('appState', change);

export const appState: AppState = {
  current: () => state,
  onChange: (listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
export type * from './types';
