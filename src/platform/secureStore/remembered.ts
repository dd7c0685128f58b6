import type { TextStore } from '../keyValueStore/types';

/** Caches reads: the secure store is slow, and the sign-in client reads it for every request. */
export const remembered = (store: TextStore): TextStore => {
  const known = new Map<string, Promise<string | null>>();

  const change = async (key: string, text: string | null, write: () => Promise<void>) => {
    known.set(key, Promise.resolve(text));
    try {
      await write();
    } catch (error) {
      known.delete(key);
      throw error;
    }
  };

  return {
    getItem: (key) => {
      const text = known.get(key) ?? store.getItem(key);
      known.set(key, text);
      text.catch(() => known.delete(key));
      return text;
    },
    setItem: (key, text) => change(key, text, () => store.setItem(key, text)),
    removeItem: (key) => change(key, null, () => store.removeItem(key)),
  };
};
