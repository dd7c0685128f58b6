import { OPTIONS } from '@/shared/slices/search';

/** Where the thumb stands for a stored limit: "700", "0-800", "500-", or none. */
export const getEngineHours = (stored: string): string => {
  const [first = '', last] = stored.split('-');
  return last || first || String(OPTIONS.engineOneHours.anyValueThreshold);
};

/** "700 h or less"; a stored minimum reads "500 h or more" until it is changed. */
export const formatEngineHours = (hours: number, unit: string, isMinimum: boolean): string => {
  if (hours === 0) return `${hours} ${unit}`;
  return `${hours} ${unit} or ${isMinimum ? 'more' : 'less'}`;
};
