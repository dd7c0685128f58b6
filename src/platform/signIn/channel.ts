/*
 * Passes each reported sign-in event to the listeners in one shared set, synchronously and in the
 * order they were added.
 */
import type { SignInEvent } from './types';

const listeners = new Set<(event: SignInEvent) => void>();

export const on = (listener: (event: SignInEvent) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const report = (event: SignInEvent) => {
  // Loops over a copy, so a listener may add or remove listeners during an event without changing
  // who receives it.
  for (const listener of [...listeners]) listener(event);
};
