import { useEffect, useSyncExternalStore } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { toastQueue, type Toast } from '@/shared/lib/toast';

import { ToastCard } from './ToastCard';
import { useIsTopHost } from './useIsTopHost';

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

  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.area}>
      {toast && <ToastCard key={toast.id} toast={toast} />}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, zIndex: 9999 },
});
