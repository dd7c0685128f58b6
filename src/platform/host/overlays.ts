/*
 * Keeps the open overlays in a small store outside React, which `PlatformHost` subscribes to.
 * Opening or closing one replaces the list and then calls the watchers.
 */
import type { ReactNode } from 'react';

export interface Overlay {
  id: number;
  draw: () => ReactNode;
}

let overlays: readonly Overlay[] = [];
let lastId = 0;
const watchers = new Set<() => void>();

const replace = (next: readonly Overlay[]) => {
  // Needs a new array each time: `useSyncExternalStore` compares snapshots by identity and would
  // miss a change in place.
  overlays = next;
  for (const watcher of [...watchers]) watcher();
};

/** Draws something above the whole app until the returned function is called. */
export const openOverlay = (draw: (close: () => void) => ReactNode) => {
  const id = ++lastId;
  const close = () => replace(overlays.filter((overlay) => overlay.id !== id));
  replace([...overlays, { id, draw: () => draw(close) }]);
  return close;
};

export const getOverlays = () => overlays;

export const watchOverlays = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};
