import { onTestEvent } from '@/platform/standIn';

import { makeBackKey } from './handlers';
import { makeUseBackKey } from './useBackKey';

export { makeBackKey } from './handlers';
export { BackKeyWindow } from './useBackKey';

const { listen, press } = makeBackKey();

const page = globalThis.document as Document | undefined;

// Escape is the back key. On `keyup`, because web modals listen for that event and stop it.
globalThis.addEventListener?.('keyup', (event) => {
  if (event.key === 'Escape') press();
});
onTestEvent('back', () => {
  if (page) page.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  else press();
});

export const onBackKey = listen;
export const useBackKey = makeUseBackKey(onBackKey);
