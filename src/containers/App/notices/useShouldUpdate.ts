import { useEffect, useState } from 'react';
import { gt, valid } from 'semver';

import { crashReports } from '@/platform/crashReports';
import { deviceInfo } from '@/platform/deviceInfo';
import { defaultParameterKeys, useRemoteConfigContext } from '@/utils/remoteConfig';

const { APP_VERSION } = defaultParameterKeys;

// The library would also take "v1.2.3".
const isVersion = (text: string) => /^\d/.test(text) && valid(text) !== null;
const isNewer = (wanted: string, installed: string) =>
  isVersion(installed) && gt(wanted, installed);

/** Whether the remote configuration asks for a newer version than the installed one. */
export const useShouldUpdate = (installed: string): boolean => {
  const wanted = useRemoteConfigContext().getParameter(APP_VERSION);
  // No version is configured: the default is the installed one or, without a provider, the key.
  const isSilent = wanted === installed || wanted === APP_VERSION;
  const isInvalid = !isSilent && !isVersion(wanted);

  // Once true, it stays true unless the configured version becomes invalid.
  const [shouldUpdate, setShouldUpdate] = useState(false);
  const next = !isInvalid && (shouldUpdate || (!isSilent && isNewer(wanted, installed)));
  if (next !== shouldUpdate) setShouldUpdate(next);

  useEffect(() => {
    if (isInvalid) {
      crashReports
        .log(`Could not get valid app version, version value received: ${wanted}`)
        .catch(() => {});
    }
  }, [isInvalid, wanted]);

  return next;
};

interface Props {
  children: (shouldUpdate: boolean) => React.ReactNode;
}

export const ShouldUpdate = ({ children }: Props) =>
  children(useShouldUpdate(deviceInfo.appVersion));
