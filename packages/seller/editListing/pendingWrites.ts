import { createContext, use, useEffect } from 'react';

/** What has to be written into the form before anybody reads all of it. */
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
