import { onTestEvent } from '@/platform/standIn';

import { addHandler, pressBack } from './handlers';
import { makeUseBackKey } from './useBackKey';

const KEY = 'Escape';
const page = globalThis.document as Document | undefined;

// Sheets take the key as it goes down, the toolkit's dialogs as it comes up: each keeps it to
// itself, and only one of them closes.
let isTaken = false;
globalThis.addEventListener?.('keydown', (event) => {
  if (event.key === KEY) isTaken = event.defaultPrevented;
});
globalThis.addEventListener?.(
  'keyup',
  (event) => {
    if (event.key === KEY && isTaken) event.stopPropagation();
  },
  true,
);
globalThis.addEventListener?.('keyup', (event) => {
  if (event.key === KEY) pressBack();
});

onTestEvent('back', () => {
  if (!page) return void pressBack();
  for (const type of ['keydown', 'keyup']) {
    page.dispatchEvent(new KeyboardEvent(type, { key: KEY, bubbles: true, cancelable: true }));
  }
});

export const onBackKey = addHandler;
export const useBackKey = makeUseBackKey(onBackKey);
