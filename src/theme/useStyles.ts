import { useMemo } from 'react';

import { useTheme } from './AppThemeProvider';
import type { Theme } from './theme';

/** The sheet that a factory makes for the theme. Keep the factory outside the component. */
export const useStyles = <Styles>(createStyles: (theme: Theme) => Styles): Styles => {
  const theme = useTheme();
  return useMemo(() => createStyles(theme), [theme, createStyles]);
};
