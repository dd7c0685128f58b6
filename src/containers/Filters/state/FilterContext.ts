/*
 * Shares the filter state with the components below a provider; the hook throws without one, so
 * callers need no undefined check.
 */
import { createContext, useContext } from 'react';

import type { FilterContextValue } from './types';

export const FilterContext = createContext<FilterContextValue | undefined>(undefined);

export const useFilterContext = (): FilterContextValue => {
  const context = useContext(FilterContext);
  if (!context) throw new Error('useFilterContext must be used within a FilterContextProvider');
  return context;
};
