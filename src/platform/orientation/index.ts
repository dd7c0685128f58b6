import { requireNativeModule } from 'expo';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { Orientation } from './types';

type Held = Parameters<Parameters<Orientation['onChange']>[0]>[0];

const device = requireNativeModule<{
  addListener(
    event: 'onChange',
    listener: (change: { orientation: Held }) => void,
  ): { remove(): void };
}>('DeviceOrientation');

const LOCKS = {
  portrait: OrientationLock.PORTRAIT_UP,
  'landscape-left': OrientationLock.LANDSCAPE_LEFT,
  'landscape-right': OrientationLock.LANDSCAPE_RIGHT,
};

export const orientation: Orientation = {
  lock: (name) => lockAsync(LOCKS[name]),
  onChange: (listener) => {
    const subscription = device.addListener('onChange', (change) => listener(change.orientation));
    return () => subscription.remove();
  },
};
export type * from './types';
