const inMemory = new Map<string, string>();

/** The browser's storage, or one that lasts as long as the process. */
export const browserStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> =
  globalThis.localStorage ?? {
    getItem: (key: string) => inMemory.get(key) ?? null,
    setItem: (key: string, text: string) => void inMemory.set(key, text),
    removeItem: (key: string) => void inMemory.delete(key),
  };
