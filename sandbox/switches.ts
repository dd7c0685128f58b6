/*
 * Changes and inspects the running sandbox over HTTP: its world, its request log and its rules.
 * The handlers keep no state of their own but pass each request on to the controls they were
 * given. Those that need the world ask for it during the request, and the changes to sessions and
 * hosted pages are written directly into it.
 */
import { endRefreshTokens, expireIdTokens } from './accounts/tokens.ts';
import { failure } from './http/answers.ts';
import type { createRequestLog } from './http/requestLog.ts';
import type { createRules } from './http/rules.ts';
import type { Route } from './http/types.ts';
import { asNumber, asRecord, asText } from './http/values.ts';
import type { World } from './world.ts';

/**
 * `world` is a function so that a handler works on the world that is current at the request, not
 * on one held since the routes were built.
 */
type Controls = {
  world: () => World;
  reset: (generated?: number) => void;
  log: ReturnType<typeof createRequestLog>;
  rules: ReturnType<typeof createRules>;
};

const DONE = { json: {} };

/** The `/sandbox/…` routes with which tests and developers control the sandbox. */
export function switchRoutes({ world, reset, log, rules }: Controls): Route[] {
  return [
    {
      method: 'POST',
      path: '/sandbox/reset',
      handler: ({ json }) => {
        reset(asNumber(asRecord(json).generated));
        return DONE;
      },
    },
    { method: 'GET', path: '/sandbox/requests', handler: () => ({ json: log.entries() }) },
    {
      method: 'DELETE',
      path: '/sandbox/requests',
      handler: () => {
        log.clear();
        return DONE;
      },
    },
    {
      method: 'POST',
      path: '/sandbox/rules',
      handler: ({ json }) => {
        rules.add(json);
        return DONE;
      },
    },
    {
      method: 'DELETE',
      path: '/sandbox/rules',
      handler: () => {
        rules.clear();
        return DONE;
      },
    },
    {
      method: 'POST',
      path: '/sandbox/session',
      handler: ({ json }) => {
        const { email, expire, revoke, lifetime } = asRecord(json);
        const account = world().accounts.byEmail(asText(email));
        if (!account) return failure(404, 'No such account');
        // The two flags are independent, so one request can set both.
        if (expire) expireIdTokens(account);
        if (revoke) endRefreshTokens(account);
        // `??` keeps the present lifetime only for null or undefined, so a 0 from `asNumber` would
        // replace it.
        account.session.lifetime = asNumber(lifetime) ?? account.session.lifetime;
        return DONE;
      },
    },
    {
      method: 'POST',
      path: '/sandbox/hosted',
      handler: ({ json }) => {
        const { mode } = asRecord(json);
        // Refuses other values before anything is written, so the mode in force stays.
        if (mode !== 'ask' && mode !== 'auto' && mode !== 'deny') {
          return failure(400, 'The mode is "ask", "auto" or "deny"');
        }
        world().hosted.mode = mode;
        return DONE;
      },
    },
    {
      method: 'POST',
      path: '/sandbox/publish',
      handler: () => {
        world().publish();
        return DONE;
      },
    },
  ];
}
