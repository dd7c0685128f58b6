/*
 * Hands the app's theme to components through a context whose default is the same theme, so
 * useTheme also works outside the provider.
 */
import { createContext, useContext, type PropsWithChildren } from 'react';

import { theme, type Theme } from './theme';

export const AppThemeContext = createContext<Theme>(theme);

export const AppThemeProvider = ({ children }: PropsWithChildren) => (
  <AppThemeContext.Provider value={theme}>{children}</AppThemeContext.Provider>
);

export const useTheme = (): Theme => useContext(AppThemeContext);
