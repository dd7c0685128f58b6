import { testValue } from '@/platform/standIn';

const HEIGHT = 300;
const TEXT_FIELD =
  'input:not([type=checkbox], [type=file], [type=radio]), textarea, [contenteditable=true]';

const page = globalThis.document as Document | undefined;
const watchers = new Set<() => void>();
let drawn: HTMLElement | undefined;

export const getKeyboardHeight = () => (drawn ? HEIGHT : 0);

export const watchKeyboard = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

const isTextField = (element: EventTarget | null | undefined): element is HTMLElement =>
  element instanceof HTMLElement && element.matches(TEXT_FIELD);

export const dismissKeyboard = () => {
  const field = page?.activeElement;
  if (field && isTextField(field)) field.blur();
};

const lower = () => {
  drawn?.remove();
  drawn = undefined;
  for (const watcher of [...watchers]) watcher();
};

const lowerWithoutField = () => {
  if (!drawn) return;
  if (isTextField(page?.activeElement)) requestAnimationFrame(lowerWithoutField);
  else lower();
};

/** Covers the window's lower end, as on a phone: nothing moves out of its way by itself. */
const raise = () => {
  if (drawn || !page || !testValue('keyboard', false)) return;
  drawn = page.createElement('div');
  drawn.dataset.testid = 'keyboard';
  drawn.style.cssText = `position: fixed; inset: auto 0 0; height: ${HEIGHT}px; z-index: 99999; background: #cfd8dc`;
  // A press on a key leaves the focus where it is.
  drawn.addEventListener('pointerdown', (event) => event.preventDefault());
  drawn.addEventListener('mousedown', (event) => event.preventDefault());
  page.body.append(drawn);
  for (const watcher of [...watchers]) watcher();
  requestAnimationFrame(lowerWithoutField);
};

// A field that has the focus already gets its keyboard back by a press, not by `focus()`.
for (const event of ['focusin', 'click']) {
  page?.addEventListener(event, ({ target }) => {
    if (isTextField(target)) raise();
  });
}

// The back key takes the keyboard away first. The field keeps the focus, the app hears nothing.
page?.defaultView?.addEventListener(
  'keyup',
  (event) => {
    if (event.key !== 'Escape' || !drawn) return;
    event.stopImmediatePropagation();
    lower();
  },
  true,
);
