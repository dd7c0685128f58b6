import { recorded } from '@/platform/standIn';

import type { SplashScreen } from './types';

let visible = true;

export const splashScreen: SplashScreen = recorded('device.splashScreen', {
  hide: async () => {
    visible = false;
  },
  isVisible: async () => visible,
});
export type * from './types';
