/*
 * Keeps the drafts in secure storage and puts them back at the next start. The stored text is read
 * first, and only when that has ended, well or badly, does the hook subscribe to the store, so the
 * restoring itself is not taken for a change.
 */
import { useEffect } from 'react';

import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { secureStore } from '@/platform/secureStore';
import { safeKey } from '@/platform/secureStore/safeKey';
import { useAppStore } from '@/store/hooks';
import { draftsFound, type DraftsSliceState, type KeptDrafts } from '@/store/slices/drafts';

const KEY = safeKey(`${STORAGE_KEY_PREFIX}drafts`);
const PAUSE_MS = 300;

/**
 * Without a lead or a message the text is empty, even if `writer` is set, and `keep` then removes
 * the entry.
 */
const toText = ({ leads, messages, writer }: DraftsSliceState): string => {
  const kept: KeptDrafts = { leads, messages, writer };
  return Object.keys({ ...leads, ...messages }).length > 0 ? JSON.stringify(kept) : '';
};

/** What was written to sellers outlives the app: the system ends it whenever it likes. */
export const useKeptDrafts = (): void => {
  const { dispatch, getState, subscribe } = useAppStore();

  useEffect(() => {
    let stop = () => {};
    let timer: ReturnType<typeof setTimeout> | undefined;
    let kept = '';
    const keep = () => {
      const text = toText(getState().drafts);
      if (text === kept) return;
      kept = text;
      const isDone = text ? secureStore.setItem(KEY, text) : secureStore.removeItem(KEY);
      isDone.catch(() => {});
    };
    const follow = () => {
      let former = getState().drafts;
      stop = subscribe(() => {
        const { drafts } = getState();
        if (drafts === former) return;
        former = drafts;
        // Each change restarts the wait: changes at 0, 100 and 200 ms lead to one write at 500 ms.
        clearTimeout(timer);
        timer = setTimeout(keep, PAUSE_MS);
      });
    };

    secureStore
      .getItem(KEY)
      .then((text) => {
        kept = text ?? '';
        if (text) dispatch(draftsFound(JSON.parse(text)));
      })
      .catch(() => {})
      .finally(follow);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [dispatch, getState, subscribe]);
};
