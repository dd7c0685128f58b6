/*
 * Turns a raw Node request into the plain object that handlers work with: path, query, headers,
 * body and the two origins used for building addresses. The body is read to its end first, then
 * offered to the JSON reader, and kept as bytes as well for anything that is not JSON. Malformed
 * escapes and malformed JSON do not raise an error here; the text stays as it was, or the JSON is
 * undefined. The path is left encoded, because the router splits it before decoding.
 */
import type { IncomingMessage } from 'node:http';

import { decodeOnce } from './router.ts';
import type { SandboxRequest } from './types.ts';

/**
 * The params are missing from the result since they are known only once the router has matched the
 * path. tlsPort is a function, so the port is asked for at each request rather than fixed
 * beforehand. A connection that breaks while the body is being read rejects the promise.
 */
export async function readRequest(
  incoming: IncomingMessage,
  tlsPort: () => number,
): Promise<Omit<SandboxRequest, 'params'>> {
  // Only the first question mark separates path and query; joining the rest puts later ones back.
  // "/a?b=1?2" gives the path "/a" and the query "b=1?2".
  const [path = '/', ...rest] = (incoming.url ?? '/').split('?');
  const rawQuery = rest.join('?');
  // The stream can be consumed once, so both json and rawBody are taken from this one buffer.
  const rawBody = await readBody(incoming);
  // Includes the port if the client sent one, so addresses built from origin lead back to the name
  // and port that the caller itself used.
  const host = incoming.headers.host ?? 'localhost';
  // Node's TLS sockets have an "encrypted" property and plain ones do not, which tells the two
  // apart when both kinds of server share this function.
  const scheme = 'encrypted' in incoming.socket ? 'https' : 'http';
  return {
    method: incoming.method ?? 'GET',
    path,
    query: readQuery(rawQuery),
    rawQuery,
    headers: incoming.headers,
    json: readJson(rawBody),
    rawBody,
    origin: `${scheme}://${host}`,
    tlsOrigin: `https://${host.replace(/:\d+$/, '')}:${tlsPort()}`,
  };
}

/**
 * Fields without a name or with an empty value are left out, so "a=&b=1" yields just b. When a
 * name is repeated, the last value that is not empty wins.
 */
function readQuery(rawQuery: string): Record<string, string> {
  const query: Record<string, string> = {};
  for (const field of rawQuery.split('&')) {
    // A value may itself contain equals signs: "a=b=c" gives the name "a" and the value "b=c".
    const [name = '', ...value] = field.split('=');
    // Replacing "%26" after the decoding covers an ampersand that was encoded twice: "R%2526D" is
    // decoded to "R%26D" and ends as "R&D". The split at "&" has already happened, so the new sign
    // cannot cut the value.
    const text = decodeOnce(value.join('=')).replaceAll('%26', '&').replaceAll('+', ' ');
    if (name && text) query[decodeOnce(name)] = text;
  }
  return query;
}

/**
 * Holds the whole body in memory. A request without a body gives an empty buffer, not undefined.
 */
async function readBody(incoming: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}

/**
 * Undefined stands for "no JSON"; a body of "null" gives null instead. The first test looks at no
 * more than 16 bytes, so a large photo is not turned into text, and an empty body fails it too.
 */
function readJson(body: Buffer): unknown {
  // Skips bodies that cannot be JSON, such as photos and forms.
  if (!/^\s*[[{"\d\-tfn]/.test(body.toString('latin1', 0, 16))) return undefined;
  try {
    return JSON.parse(body.toString('utf8'));
  } catch {
    // Reached by texts that merely start like JSON: a form "name=x" passes the test above because
    // of its "n", and then fails to parse.
    return undefined;
  }
}
