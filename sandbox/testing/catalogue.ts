/*
 * Runs a catalogue's route handlers as plain functions on a made-up request, and gives tests
 * shortcuts for searching and for reading ids.
 */
import type { Card } from '../catalogue/card.ts';
import { createCatalogue } from '../catalogue/index.ts';
import type { search } from '../catalogue/search/search.ts';
import type { SandboxAnswer, SandboxRequest } from '../http/types.ts';

/**
 * A fixed time keeps results that depend on the date the same in each run.
 */
const NOW = new Date('2026-12-25T12:00:00Z');

type Sent = Partial<Pick<SandboxRequest, 'query' | 'params' | 'json'>>;

/** Calls the routes of a catalogue without a server. */
export function createCaller(generated: number) {
  const { routes } = createCatalogue({ now: NOW, generated });
  const call = (path: string, sent: Sent = {}): SandboxAnswer => {
    // Compares the route's path as text and ignores the method; values for placeholders go in
    // `params`.
    const route = routes.find((one) => one.path === path);
    if (!route) throw new Error(`No route ${path}`);
    const request = { query: {}, params: {}, origin: 'http://test', tlsOrigin: 'https://test' };
    // Fields in `sent` replace the defaults.
    return route.handler({ ...request, ...sent } as SandboxRequest) as SandboxAnswer;
  };
  return {
    call,
    search: (query: Record<string, string> = {}, json: unknown = {}) =>
      call('/app/mobile/search/boat', { query, json }).json as ReturnType<typeof search>,
  };
}

export const idsOf = (records: Card[]) => records.map(({ id }) => id);
