import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { toastQueue, type Toast } from '@/lib/toast';
import { AboveKeyboard } from '@/platform/keyboard';

import { ToastCard } from './ToastCard';

let hosts: readonly symbol[] = [];
const watchers = new Set<() => void>();

const replace = (next: readonly symbol[]) => {
  hosts = next;
  for (const watcher of [...watchers]) watcher();
};

const watch = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};

/** True for the host mounted last: the one inside the modal that lies above the others. */
const useIsTopHost = (): boolean => {
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => {
    replace([...hosts, host]);
    return () => replace(hosts.filter((other) => other !== host));
  }, [host]);
  return useSyncExternalStore(watch, () => hosts.at(-1)) === host;
};

/** Long enough to read a long notice, never so short that a glance misses it. */
const readingTime = ({ text1 = '' }: Toast) => Math.min(10_000, Math.max(4000, text1.length * 70));

/** Draws the notices of `showToast`, one after the other, above everything in its window. */
export const ToastWithConfig = () => {
  const isTopHost = useIsTopHost();
  const first = useSyncExternalStore(toastQueue.watch, toastQueue.first);
  const toast = isTopHost ? first : undefined;

  useEffect(() => {
    if (!toast) return undefined;
    const timer = setTimeout(() => toastQueue.remove(toast.id), readingTime(toast));
    return () => clearTimeout(timer);
  }, [toast]);

  // Even an empty container would load the animation library at app start.
  if (!toast) return null;
  return (
    <AboveKeyboard pointerEvents="box-none" style={styles.area}>
      <ToastCard key={toast.id} toast={toast} />
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 9999 },
});
