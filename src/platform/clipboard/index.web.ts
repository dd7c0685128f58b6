import { recorded } from '@/platform/standIn';

import type { Clipboard } from './types';

let copied = '';

export const clipboard: Clipboard = recorded('device.clipboard', {
  setText: async (text: string) => {
    copied = text;
    // A page may be refused its browser's clipboard; the app's own texts still come back.
    await globalThis.navigator?.clipboard?.writeText(text).catch(() => {});
  },
  getText: async () =>
    (await globalThis.navigator?.clipboard?.readText().catch(() => copied)) ?? copied,
});
export type * from './types';
