import { createContext, use, useEffect } from 'react';

/** Flush functions of fields that buffer their value; run them before reading the whole form. */
export const PendingWrites = createContext(new Set<() => void>());

/** Runs `flush` before a save, and when the field goes away. */
export const usePendingWrites = (flush: () => void): void => {
  const writes = use(PendingWrites);
  useEffect(() => {
    writes.add(flush);
    return () => {
      writes.delete(flush);
      flush();
    };
  }, [flush, writes]);
};
