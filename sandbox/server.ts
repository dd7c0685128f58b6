/*
 * Runs the sandbox as a plain and a TLS server that share one listener, one world of data, one set
 * of rules and one request log. A request is read, then goes to a control route if one matches;
 * otherwise it is logged and passes through the rules, the routes and the static files until one
 * of them answers. Resetting replaces the world and its router while the servers keep running.
 * Closing breaks open connections instead of waiting for them to finish.
 */
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import { createServer as createTlsServer } from 'node:https';
import type { AddressInfo, Server, Socket } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { failure, jsonText } from './http/answers.ts';
import { getCertificate } from './http/certificate.ts';
import { readRequest } from './http/request.ts';
import { createRequestLog } from './http/requestLog.ts';
import { createRouter } from './http/router.ts';
import { type Rule, createRules } from './http/rules.ts';
import { createStaticFiles } from './http/staticFiles.ts';
import type { SandboxAnswer, SandboxRequest } from './http/types.ts';
import { operationName } from './signin/userPool.ts';
import { switchRoutes } from './switches.ts';
import { createWorld } from './world.ts';

type SandboxOptions = {
  /** 0 takes a free port. */
  port?: number;
  /**
   * Here too 0, the default, takes a free port.
   */
  tlsPort?: number;
  /** The folder of the app as built for the browser; by default the checks' own build. */
  appDir?: string;
  /** How many boats to generate beside the fixed ones. */
  generated?: number;
  /** What the platform stand-ins return in a manual run; tests set their own values. */
  startValues?: object;
};

export type Sandbox = {
  /**
   * Has no slash at the end, so a path that begins with one can be appended as it is.
   */
  url: string;
  tlsUrl: string;
  /** Starting data, no rules, an empty log. */
  reset(generated?: number): void;
  /**
   * Resolves once both servers have stopped; answers still under way are cut off.
   */
  close(): Promise<void>;
};

/**
 * A request before its route is known; the params are added when a route has matched.
 */
type Arrived = Omit<SandboxRequest, 'params'>;

/**
 * Goes out with preflight answers and with whatever `send` writes, failures included, so that a
 * browser lets its scripts read them.
 */
const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Expose-Headers': '*',
};
const ALLOWED_METHODS = 'GET, HEAD, POST, PUT, PATCH, DELETE, OPTIONS';
/**
 * Used when a preflight does not say which headers it wants; otherwise its own list is returned to
 * it.
 */
const USUAL_HEADERS =
  'accept, authorization, cache-control, content-type, locale, range, x-auth-provider, ' +
  'x-recos-ranker-variant, x-tw-id, x-type-portal, x-amz-target, x-amz-user-agent, ' +
  'amz-sdk-invocation-id, amz-sdk-request';
/**
 * Looks at the whole first segment: /app and /app/mobile match, /apple does not.
 */
const KEYED_PATH = /^\/(app|message|image-search|fsbo)(\/|$)/;
/**
 * Checks the form alone: 32 hex digits in lower case pass, whichever they are.
 */
const API_KEY = /^[0-9a-f]{32}$/;

export async function startSandbox(options: SandboxOptions = {}): Promise<Sandbox> {
  const { port = 0, tlsPort = 0, appDir = 'build/browser', startValues } = options;
  const log = createRequestLog();
  const rules = createRules();
  const staticFile = createStaticFiles(appDir, startValues);
  // Both are replaced on reset, so code that outlives a reset must read these variables anew and
  // not keep their values.
  let world = createWorld(options.generated);
  let routes = createRouter(world.routes);

  // A count given here holds until the next reset; a call without one returns to the count from
  // the start options. The rules and the log are emptied in place, because the switches hold on to
  // the same objects.
  function reset(generated = options.generated) {
    world = createWorld(generated);
    routes = createRouter(world.routes);
    rules.clear();
    log.clear();
  }

  // Made once and kept across resets, which is why it gets the world through a function.
  const switches = createRouter(switchRoutes({ world: () => world, reset, log, rules }));

  /** Undefined: the connection is to be dropped. */
  async function answer(request: Arrived): Promise<SandboxAnswer | undefined> {
    const { method, path, headers } = request;
    // Rules are asked before the routes, so a rule can also answer for a path that has no route.
    const rule = rules.take(method, path, operationName(headers['x-amz-target']));
    // A rule with nothing but a delay goes on to the usual answer afterwards. The timer is
    // unreferenced, so a waiting answer does not keep the process alive.
    if (rule?.delay) await wait(rule.delay, undefined, { ref: false });
    if (rule?.drop) return undefined;
    if (rule && replacesAnswer(rule)) return replacement(rule);

    const route = routes.find(method, path);
    if (route === 'wrong-method') return failure(405, `No ${method} here`);
    if (route) {
      // Comes before the handler and answers 400, so a missing key is not mistaken for an expired
      // sign-in.
      if (KEYED_PATH.test(path) && !API_KEY.test(request.query.apikey ?? '')) {
        return failure(400, 'The apikey is missing or wrong');
      }
      return route.handler({ ...request, params: route.params });
    }
    const file = method === 'GET' || method === 'HEAD' ? await staticFile(request) : undefined;
    return file ?? failure(404, `Nothing at ${path}`);
  }

  async function respond(incoming: IncomingMessage, outgoing: ServerResponse) {
    // Preflights end here, before the log and the rules: they neither show up in the log nor use
    // up a rule's count.
    if (incoming.method === 'OPTIONS') {
      const asked = incoming.headers['access-control-request-headers'];
      outgoing.writeHead(204, {
        ...CORS,
        'Access-Control-Allow-Methods': ALLOWED_METHODS,
        'Access-Control-Allow-Headers': asked ?? USUAL_HEADERS,
        'Access-Control-Max-Age': '600',
      });
      outgoing.end();
      return;
    }
    // The TLS port is passed as a function because `tls` is declared further down and has no port
    // until it listens.
    const request = await readRequest(incoming, () => portOf(tls));
    // Control requests skip the log and the rules, so a rule that matches all paths cannot block
    // its own removal. A control path that is unknown, or used with the wrong method, continues
    // below like an ordinary request.
    const control = request.path.startsWith('/sandbox/')
      ? switches.find(request.method, request.path)
      : undefined;
    if (control && control !== 'wrong-method') {
      send(outgoing, request, await control.handler({ ...request, params: control.params }));
      return;
    }
    // Logged before the answer is made, so that dropped requests are recorded too; those keep the
    // entry without a status from `send`.
    const entry = log.add(request);
    const answered = await answer(request).catch((error: unknown) => {
      console.error(`${request.method} ${request.path}`, error);
      return failure(500, 'The sandbox failed; its output says why');
    });
    // No answer means a drop: the client sees a broken connection, not an HTTP status.
    if (answered) entry.status = send(outgoing, request, answered);
    else incoming.socket.destroy();
  }

  const listener = (incoming: IncomingMessage, outgoing: ServerResponse) => {
    // Only a connection that broke off ends up here.
    respond(incoming, outgoing).catch(() => incoming.socket.destroy());
  };
  const plain = createServer(listener);
  const tls = createTlsServer(await getCertificate(), listener);
  // Tracks all sockets for `close`: the servers miss those that have not sent a request yet.
  const sockets = new Set<Socket>();
  let isClosed = false;
  for (const server of [plain, tls]) {
    server.keepAliveTimeout = 65_000;
    // On the TLS server this event brings the raw socket before the handshake, so connections
    // stuck there are tracked as well. One that arrives after closing has begun is destroyed at
    // once.
    server.on('connection', (socket: Socket) => {
      if (isClosed) socket.destroy();
      else sockets.add(socket.once('close', () => sockets.delete(socket)));
    });
  }

  // The order matters: `stop` ends the accepting of connections but resolves only when the open
  // ones are gone. Destroying the sockets between the two steps keeps the wait from hanging on an
  // idle client.
  const close = async () => {
    isClosed = true;
    const stopped = [plain, tls].map(stop);
    for (const socket of sockets) socket.destroy();
    await Promise.all(stopped);
  };
  try {
    await listen(plain, port);
    await listen(tls, tlsPort);
  } catch (error) {
    // If the TLS port is taken, the plain server is already listening and would keep its port and
    // the process alive.
    await close();
    throw error;
  }
  return {
    url: `http://localhost:${portOf(plain)}`,
    tlsUrl: `https://localhost:${portOf(tls)}`,
    reset,
    close,
  };
}

/**
 * Compares with undefined, so an empty string, null or 0 as a body still replaces the answer.
 */
function replacesAnswer({ status, body }: Rule): boolean {
  return status !== undefined || body !== undefined;
}

/**
 * A given body wins over the standard failure: status 503 alone gives a failure text, 503 with a
 * body gives that body, and 201 alone gives an empty object.
 */
function replacement({ status = 200, body }: Rule): SandboxAnswer {
  if (body !== undefined) return { status, json: body };
  return status >= 400 ? failure(status, 'Asked for by a rule') : { status, json: {} };
}

/**
 * Writes the answer and returns the status actually sent, for the log. The answer's own headers
 * are spread last and so override the defaults. The length is counted in bytes, since a character
 * such as é takes two.
 */
function send(outgoing: ServerResponse, request: Arrived, answer: SandboxAnswer): number {
  const { status = 200, json, headers } = answer;
  const isJson = json !== undefined;
  const body = isJson ? jsonText(json, request.origin, request.tlsOrigin) : (answer.body ?? '');
  outgoing.writeHead(status, {
    ...CORS,
    ...(isJson && {
      'Content-Type': 'application/json; charset=utf-8',
      'Cache-Control': 'no-store',
    }),
    'Content-Length': Buffer.byteLength(body),
    ...headers,
  });
  outgoing.end(body);
  return status;
}

/**
 * Gives 0 while the server is not listening, when it has no address yet.
 */
function portOf(server: Server): number {
  return (server.address() as AddressInfo | null)?.port ?? 0;
}

/**
 * A taken port is reported as an event, not thrown, hence the listener for errors. It is removed
 * after success; left in place, it would silently swallow the first later error.
 */
function listen(server: Server, port: number): Promise<void> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => {
      server.off('error', reject);
      resolve();
    });
  });
}

/**
 * Ignores the error that `close` passes for a server that never listened, so cleaning up after a
 * failed start works too.
 */
function stop(server: Server): Promise<void> {
  return new Promise((resolve) => {
    server.close(() => resolve());
  });
}
