import { useEffect, useState, useSyncExternalStore } from 'react';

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
export const useIsTopHost = (): boolean => {
  const [host] = useState(() => Symbol('toast host'));
  useEffect(() => {
    replace([...hosts, host]);
    return () => replace(hosts.filter((other) => other !== host));
  }, [host]);
  return useSyncExternalStore(watch, () => hosts.at(-1)) === host;
};
