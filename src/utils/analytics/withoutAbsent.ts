/*
 * Drops parameters that are undefined; null, zero, false and empty strings stay.
 */
import type { EventParams } from '@/platform/analytics';

export const withoutAbsent = (params: EventParams): EventParams =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));
