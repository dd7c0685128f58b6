/*
 * Offers short addresses that redirect at once, redirect late, refuse HEAD requests or show a page
 * without redirecting, so that a client's way of resolving links can be tried.
 */
import { setTimeout as wait } from 'node:timers/promises';

import { failure, redirect } from '../http/answers.ts';
import type { Handler, Route } from '../http/types.ts';
import { htmlPage } from './html.ts';

const CAMPAIGN_TARGET = '/boat/sample-1002/?utm_source=sandbox&utm_medium=test&utm_campaign=spring';
const SLOW_MS = 10_000;

const toCampaign: Handler = () => redirect(CAMPAIGN_TARGET);

/** Addresses as marketing mails hold them, each resolving in its own way. */
export const redirectRoutes: Route[] = [
  { method: 'GET', path: '/r/campaign', handler: toCampaign },
  { method: 'HEAD', path: '/r/no-head', handler: () => failure(405, 'No HEAD here') },
  { method: 'GET', path: '/r/no-head', handler: toCampaign },
  {
    method: 'GET',
    path: '/r/slow',
    handler: async (request) => {
      // With `ref: false` the pending timer does not keep the process alive when the sandbox is
      // stopped.
      await wait(SLOW_MS, undefined, { ref: false });
      return toCampaign(request);
    },
  },
  { method: 'GET', path: '/r/plain', handler: () => htmlPage('Plain page', '') },
];
