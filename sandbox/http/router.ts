/*
 * Finds the handler for a method and a path. Route paths are cut into segments once, when the
 * router is created; each request path is cut the same way, decoded piece by piece and compared
 * with the routes in their given order. The first route that fits both path and method wins, and
 * its named segments come back as params. If a path fits but no method does, the answer says so,
 * which lets the caller tell that case from an unknown path.
 */
import type { Handler, Route } from './types.ts';

/**
 * The params are keyed by the segment's name without its colon, and are an empty object for a
 * route that names none.
 */
type Match = { handler: Handler; params: Record<string, string> };

type Router = {
  /** "wrong-method": the path exists, but not for this method. */
  find(method: string, path: string): Match | 'wrong-method' | undefined;
};

/**
 * Order matters: "/boats/:id" placed before "/boats/new" would take the request for "new" as an
 * id. Routes added to the array later are not seen, since the table is built here.
 */
export function createRouter(routes: Route[]): Router {
  const table = routes.map((route) => ({ ...route, pattern: segments(route.path) }));
  return {
    find(method, path) {
      // Split first, decode second: an encoded slash stays inside its piece, so "/files/a%2Fb" has
      // two pieces and the second is "a/b".
      const pieces = segments(path).map(decodeOnce);
      let pathKnown = false;
      for (const { method: served, pattern, handler } of table) {
        const params = fit(pattern, pieces);
        if (!params) continue;
        // HEAD is served by a GET route. Because the table order decides, a GET route listed
        // before a HEAD route for the same path takes the HEAD requests as well.
        if (served === method || (method === 'HEAD' && served === 'GET')) {
          return { handler, params };
        }
        // Remembered rather than returned, because a later route may have the same path with the
        // right method.
        pathKnown = true;
      }
      return pathKnown ? 'wrong-method' : undefined;
    },
  };
}

/**
 * Empty pieces are dropped, so leading, trailing and doubled slashes make no difference: "/a//b/"
 * equals "/a/b", and "/" gives an empty list.
 */
export function segments(path: string): string[] {
  return path.split('/').filter(Boolean);
}

/** Percent-decoding that leaves a text alone when it is not well formed. */
export function decodeOnce(text: string): string {
  // decodeURIComponent throws on a stray percent sign, as in "50%", and one bad address should not
  // fail the request.
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * Returns undefined for no fit. An empty object is a fit without params, and being truthy it
 * passes the check in find.
 */
function fit(pattern: string[], pieces: string[]): Record<string, string> | undefined {
  // A star counts as a wildcard in the last place only; elsewhere it is compared as an ordinary
  // text.
  const open = pattern.at(-1) === '*';
  const named = open ? pattern.slice(0, -1) : pattern;
  if (open ? pieces.length < named.length : pieces.length !== named.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of named.entries()) {
    // The length check has made sure that the piece exists; the fallback satisfies the type.
    const piece = pieces[index] ?? '';
    // A named segment takes any piece as it is, already decoded, whereas a fixed one must be equal
    // to it, capitals included.
    if (part.startsWith(':')) params[part.slice(1)] = piece;
    else if (part !== piece) return undefined;
  }
  return params;
}
