import { hasRefused, untilRestored } from './refusals';
import { untilAsked } from './start';
import type { Purpose } from './types';

type Reports = Record<string, (...args: never[]) => Promise<void>>;

/**
 * The same reports to a service, which stay on the device once the user has refused their purpose.
 * The first one for marketing waits until the user has been asked, where a law wants that.
 */
export const unlessRefused = <T extends Reports>(purpose: Purpose, reports: T): T => {
  const until = purpose === 'marketing' ? untilAsked : untilRestored;
  const entries = Object.entries(reports).map(([name, send]) => {
    const report = async (...args: never[]) => {
      // Later calls stay in their order among those that wait for nothing.
      const pending = until();
      if (pending) await pending;
      if (!hasRefused(purpose)) await send(...args);
    };
    return [name, report];
  });
  return Object.fromEntries(entries) as T;
};
