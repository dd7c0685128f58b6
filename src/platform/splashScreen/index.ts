import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

import type { SplashScreen } from './types';

let visible = true;
preventAutoHideAsync().catch(() => {
  visible = false;
});

export const splashScreen: SplashScreen = {
  hide: async ({ fade = false } = {}) => {
    if (!visible) return;
    visible = false;
    setOptions({ fade, duration: fade ? 400 : 0 });
    await hideAsync();
  },
  isVisible: async () => visible,
};
export type * from './types';
