/*
 * Passes its children function whether this app version should be updated, and renders the result.
 */
import { deviceInfo } from '@/platform/deviceInfo';

import { useShouldUpdate } from './useShouldUpdate';

interface Props {
  children: (shouldUpdate: boolean) => React.ReactNode;
}

export const ShouldUpdate = ({ children }: Props) =>
  children(useShouldUpdate(deviceInfo.appVersion));
