/*
 * Shows the first toast of the shared queue in whichever mounted host is on top. Each host adds a
 * symbol to a module-wide list, and only the last one draws and times the toast, so hosts in
 * several windows don't show it twice. A press or the timer removes the toast by its id, after
 * which the queue offers the next one.
 */
import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOut } from 'react-native-reanimated';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/platform/keyboard';
import { toastQueue, type Toast } from '@/shared/lib/toast';

import { messages } from './genericMessages';

/**
 * Mount order, newest last. The array is replaced, never changed in place.
 */
let hosts: readonly symbol[] = [];
const watchers = new Set<() => void>();

const replace = (next: readonly symbol[]) => {
  // The new list must be in place before the watchers run, because they read the top host from it
  // at once.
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
  // The state initialiser runs once per mounting, so a host keeps the same symbol through all its
  // renders.
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => {
    replace([...hosts, host]);
    return () => replace(hosts.filter((other) => other !== host));
  }, [host]);
  // False in the first render, since the symbol is only added in the effect after it.
  return useSyncExternalStore(watch, () => hosts.at(-1)) === host;
};

const SLIDE_MS = 200;

const ToastCard = ({ toast }: { toast: Toast }) => {
  // The host may be mounted outside the provider of the insets.
  const insets = useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets;
  // A toast type without an entry in `messages` would throw here.
  const { Message, testID } = messages[toast.type];
  // A given `topOffset` replaces both inset and gap; without it, an inset of 40 gives 52.
  const isAtTop = toast.position === 'top';

  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.frame,
        isAtTop
          ? { paddingTop: toast.topOffset ?? (insets?.top ?? 0) + 12 }
          : [styles.bottom, { paddingBottom: (insets?.bottom ?? 0) + 60 }],
      ]}
    >
      <Animated.View
        entering={(isAtTop ? FadeInUp : FadeInDown).duration(SLIDE_MS)}
        exiting={FadeOut.duration(SLIDE_MS)}
      >
        <Pressable accessible={false} onPress={() => toastQueue.remove(toast.id)}>
          <Message testID={testID} message={toast.text1 ?? ''} />
        </Pressable>
      </Animated.View>
    </View>
  );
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
    // A text of 100 characters stays for 7000 ms, one of 20 for the minimum of 4000. A host that
    // becomes the top one starts the full time anew.
    const timer = setTimeout(() => toastQueue.remove(toast.id), readingTime(toast));
    return () => clearTimeout(timer);
  }, [toast]);

  return (
    <AboveKeyboard pointerEvents="box-none" style={styles.area}>
      {toast && <ToastCard key={toast.id} toast={toast} />}
    </AboveKeyboard>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: 12 },
  bottom: { justifyContent: 'flex-end' },
  area: { ...StyleSheet.absoluteFill, zIndex: 9999 },
});
