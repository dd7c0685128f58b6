import { StatusBar, type StatusBarStyle } from 'react-native';

import { SCREENS, TAB_NAMES } from '@/navigation/routes';
import { legacyColors } from '@/theme';

export const STATUS_BAR_STYLES = {
  LIGHT_CONTENT: 'light-content',
  DARK_CONTENT: 'dark-content',
  DEFAULT: 'default',
} as const satisfies Record<string, StatusBarStyle>;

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

/** The status bar is read against the colour of the band behind it. */
export const handleStatusBarColors = (pathname: string, bandColor: string): void => {
  const style =
    bandColor === dark ? STATUS_BAR_STYLES.LIGHT_CONTENT : STATUS_BAR_STYLES.DARK_CONTENT;
  StatusBar.setBarStyle(
    pathname === SCREENS.SINGLE_LISTING ? STATUS_BAR_STYLES.DEFAULT : style,
    true,
  );
};
