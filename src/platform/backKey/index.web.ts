import { onTestEvent } from '@/platform/standIn';

import { addHandler, pressBack } from './handlers';
import { makeUseBackKey } from './useBackKey';

const page = globalThis.document as Document | undefined;

// The toolkit's own dialogs listen for the same key, as it comes up, and keep it to themselves.
globalThis.addEventListener?.('keyup', (event) => {
  if (event.key === 'Escape') pressBack();
});
onTestEvent('back', () => {
  if (page) page.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  else pressBack();
});

export const onBackKey = addHandler;
export const useBackKey = makeUseBackKey(onBackKey);
