import { hasRefused, untilRestored } from './refusals';
import { untilAsked } from './start';
import type { Purpose } from './types';

type Reports = Record<string, (...args: never[]) => Promise<void>>;

/**
 * Wraps reporting functions so that they do nothing once the user has refused the purpose.
 * Marketing calls also wait until the consent notice has been shown, where the law requires one.
 */
export const unlessRefused = <T extends Reports>(purpose: Purpose, reports: T): T => {
  const until = purpose === 'marketing' ? untilAsked : untilRestored;
  const entries = Object.entries(reports).map(([name, send]) => {
    const report = async (...args: never[]) => {
      // Awaits only when needed, so that these calls stay in order with unwrapped ones.
      const pending = until();
      if (pending) await pending;
      if (!hasRefused(purpose)) await send(...args);
    };
    return [name, report];
  });
  return Object.fromEntries(entries) as T;
};
