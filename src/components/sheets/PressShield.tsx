import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

/** Within this time a press is the second half of a double press. */
const DOUBLE_PRESS_MS = 300;

let isUp = false;
let timer: ReturnType<typeof setTimeout>;
const watchers = new Set<() => void>();

const set = (up: boolean) => {
  isUp = up;
  for (const watcher of [...watchers]) watcher();
};
const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

export const raiseShield = (): void => {
  clearTimeout(timer);
  set(true);
  timer = setTimeout(() => set(false), DOUBLE_PRESS_MS);
};

/** Blocks presses briefly when a row is removed, so a double press cannot remove the next. */
export const useShieldOnRemoval = (count: number): void => {
  const former = useRef(count);
  useLayoutEffect(() => {
    if (count < former.current) raiseShield();
    former.current = count;
  }, [count]);
};

/** Swallows the second press of a double press, which would hit what replaced the button. */
export const PressShield = () =>
  useSyncExternalStore(watch, () => isUp) ? <View style={styles.shield} /> : null;

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 9999 } });
