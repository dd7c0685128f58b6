import { createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { remoteConfig } from '@/platform/remoteConfig';

const FETCH_INTERVAL_MS = 60_000;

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

const load = async (defaults: Parameters): Promise<Parameters> => {
  try {
    await remoteConfig.setMinimumFetchInterval(FETCH_INTERVAL_MS);
    await remoteConfig.setDefaults(defaults);
    await remoteConfig.fetchAndActivate();
    return await remoteConfig.getAll();
  } catch {
    return {};
  }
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
    load(defaults).then((values) => isMounted && setLoaded(values));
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
