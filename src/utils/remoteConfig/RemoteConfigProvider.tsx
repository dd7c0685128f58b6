import { createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { remoteConfig } from '@/platform/remoteConfig';

const FETCH_INTERVAL_MS = 60_000;
const LONGEST_WAIT_MS = 5000;

type Parameters = Record<string, string>;

type RemoteConfigValue = {
  /** True once the configuration was asked for, whatever came of it. */
  configLoaded: boolean;
  getParameter: (key: string) => string;
  getNumericParameter: (key: string, fallback?: number) => number;
  isParameterEnabled: (key: string) => boolean;
};

const RemoteConfigContext = createContext<RemoteConfigValue>({
  configLoaded: false,
  getParameter: (key) => key,
  getNumericParameter: (_key, fallback = 0) => fallback,
  isParameterEnabled: () => false,
});

export const useRemoteConfigContext = (): RemoteConfigValue => useContext(RemoteConfigContext);

/** Hands over the values that are in force: when the fetch has ended, and before if it takes long. */
const load = async (defaults: Parameters, take: (values: Parameters) => void): Promise<void> => {
  const takeActivated = async () => take(await remoteConfig.getAll().catch(() => ({})));
  const timer = setTimeout(takeActivated, LONGEST_WAIT_MS);
  try {
    await remoteConfig.setMinimumFetchInterval(FETCH_INTERVAL_MS);
    await remoteConfig.setDefaults(defaults);
    await remoteConfig.fetchAndActivate();
  } catch {
    // The values of an earlier fetch stay in force.
  }
  clearTimeout(timer);
  await takeActivated();
};

const lookups = (values: Parameters, configLoaded: boolean): RemoteConfigValue => {
  const getParameter = (key: string) => values[key] ?? '';
  return {
    configLoaded,
    getParameter,
    getNumericParameter: (key, fallback = 0) => {
      const number = parseInt(getParameter(key), 10);
      return Number.isNaN(number) ? fallback : number;
    },
    isParameterEnabled: (key) => getParameter(key) === 'true',
  };
};

/** Loads the remote configuration once and offers it to everything below. */
export const RemoteConfigProvider = ({
  defaultAppParameters,
  children,
}: PropsWithChildren<{ defaultAppParameters: Parameters }>) => {
  const [defaults] = useState(defaultAppParameters);
  const [loaded, setLoaded] = useState<Parameters>();

  useEffect(() => {
    let isMounted = true;
    void load(defaults, (values) => isMounted && setLoaded(values));
    return () => {
      isMounted = false;
    };
  }, [defaults]);

  const value = useMemo(
    () => lookups({ ...defaults, ...loaded }, loaded !== undefined),
    [defaults, loaded],
  );
  return <RemoteConfigContext.Provider value={value}>{children}</RemoteConfigContext.Provider>;
};
