import { StatusBar, type StatusBarStyle } from 'react-native';

import { SCREENS, TAB_NAMES } from '@/navigation/routes';
import { legacyColors } from '@/theme';

export const STATUS_BAR_STYLES = {
  LIGHT_CONTENT: 'light-content',
  DARK_CONTENT: 'dark-content',
  DEFAULT: 'default',
} as const satisfies Record<string, StatusBarStyle>;

/** Routes that are dark behind the status bar. */
const LIGHT_PATHS: readonly string[] = [SCREENS.LOGIN, SCREENS.HOME, SCREENS.LANDING];

const { card, color, dark, main } = legacyColors;

const FRAME_COLORS: Record<string, { band: string; frame: string }> = {
  [SCREENS.HOME]: { band: dark, frame: card },
  [TAB_NAMES.HOME]: { band: dark, frame: card },
  [SCREENS.RESULTS]: { band: main, frame: card },
  [TAB_NAMES.RESULTS]: { band: main, frame: card },
  [SCREENS.LANDING]: { band: dark, frame: dark },
  [SCREENS.LOGIN]: { band: dark, frame: dark },
  [SCREENS.ONBOARDING]: { band: color.white, frame: color.white },
};

/** The colour of the band behind the status bar, or of the frame below it. */
export const getBackgroundColor = ({
  pathname,
  fillBottom,
}: {
  pathname: string;
  fillBottom: boolean;
}) => {
  const { band, frame } = FRAME_COLORS[pathname] ?? { band: card, frame: card };
  return { backgroundColor: fillBottom ? band : frame };
};

export const handleStatusBarColors = (pathname: string): void => {
  const style = LIGHT_PATHS.includes(pathname)
    ? STATUS_BAR_STYLES.LIGHT_CONTENT
    : STATUS_BAR_STYLES.DARK_CONTENT;
  StatusBar.setBarStyle(
    pathname === SCREENS.SINGLE_LISTING ? STATUS_BAR_STYLES.DEFAULT : style,
    true,
  );
};
