import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';

import { ThemeSamples } from './ThemeSamples';

/** Shows the theme's tokens on a device. */
export const ThemeTestScreen = () => (
  <ScreenLayout>
    <ThemeSamples />
  </ScreenLayout>
);
