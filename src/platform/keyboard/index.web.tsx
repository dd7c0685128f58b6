import { Fragment, useEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';

import { getKeyboardHeight, watchKeyboard } from './standIn';
import type { AboveKeyboardProps } from './types';

export { dismissKeyboard } from './standIn';

export const KeyboardProvider = Fragment;

const ONCE_AT_FIRST = { capture: true, once: true };

/** Scrolls the focused field into view, as Android's scroll view does when it shrinks. */
const keepFieldInSight = (area: HTMLElement) => {
  const field = document.activeElement;
  if (!field || !area.contains(field)) return;
  for (let box = field.parentElement; box && area.contains(box); box = box.parentElement) {
    if (!/auto|scroll/.test(getComputedStyle(box).overflowY)) continue;
    const hidden = field.getBoundingClientRect().bottom - box.getBoundingClientRect().bottom;
    if (hidden <= 0) continue;
    // Hides this scroll event: the scroll view would take it for a drag and dismiss the keyboard.
    box.addEventListener('scroll', (event) => event.stopImmediatePropagation(), ONCE_AT_FIRST);
    box.scrollTop += hidden;
  }
};

const makeRoom = (view: unknown) => {
  const area = view as HTMLElement;
  const height = getKeyboardHeight();
  const covered = area.getBoundingClientRect().bottom - (window.innerHeight - height);
  // Capped at the keyboard's height: a view that is still sliding in measures too low.
  area.style.paddingBottom = height && covered > 0 ? `${Math.min(covered, height)}px` : '';
  keepFieldInSight(area);
};

export const AboveKeyboard = ({ top: _top, onLayout, ...view }: AboveKeyboardProps) => {
  const area = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => watchKeyboard(() => makeRoom(area.current)), []);

  return (
    <View
      {...view}
      ref={area}
      onLayout={(event) => {
        onLayout?.(event);
        if (getKeyboardHeight() > 0) makeRoom(area.current);
      }}
    />
  );
};

export const onKeyboardChange = (listener: (isUp: boolean) => void) =>
  watchKeyboard(() => listener(getKeyboardHeight() > 0));
