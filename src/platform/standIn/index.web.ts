import { fails, listen, record, valueOf } from '@/platform/testDoor';

import type { Operations, StandInTools } from './types';

export const recorded: StandInTools['recorded'] = <T extends Operations>(
  service: string,
  operations: T,
) => {
  const entries = Object.entries(operations).map(([op, run]) => {
    const name = `${service}.${op}`;
    // Being async, it turns the wanted failure into a rejection.
    const call = async (...args: never[]) => {
      record(name, args);
      if (fails(name)) throw new Error(`${name} fails, as the test wants it`);
      return run(...args);
    };
    return [op, call];
  });
  return Object.fromEntries(entries) as T;
};

export const note: StandInTools['note'] = (name, ...args) => record(name, args);

export const testValue: StandInTools['testValue'] = <T>(name: string, fallback: T) => {
  const wanted = valueOf(name) as T | undefined;
  // Only `undefined` means unset; `null`, `false` and 0 are answers.
  return wanted === undefined ? fallback : wanted;
};

export const onTestEvent: StandInTools['onTestEvent'] = <T>(
  event: string,
  listener: (data: T) => void,
) => listen(event, (data) => listener(data as T));
