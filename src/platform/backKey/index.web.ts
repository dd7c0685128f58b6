import { onTestEvent } from '@/platform/standIn';

import { makeBackKey } from './handlers';
import { makeUseBackKey } from './useBackKey';

export { makeBackKey } from './handlers';
export { BackKeyWindow } from './useBackKey';

const { listen, press } = makeBackKey();

const page = globalThis.document as Document | undefined;

// The toolkit's own dialogs listen for the same key, as it comes up, and keep it to themselves.
globalThis.addEventListener?.('keyup', (event) => {
  if (event.key === 'Escape') press();
});
onTestEvent('back', () => {
  if (page) page.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  else press();
});

export const onBackKey = listen;
export const useBackKey = makeUseBackKey(onBackKey);
