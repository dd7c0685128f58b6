import type { IncomingHttpHeaders } from 'node:http';

export type SandboxRequest = {
  method: string;
  /** The path as it was sent, still percent-encoded. */
  path: string;
  /** Decoded once; a remaining %26 reads as "&" and "+" as a blank. Empty values are left out. */
  query: Record<string, string>;
  /** The query as it was sent, without the question mark. */
  rawQuery: string;
  headers: IncomingHttpHeaders;
  /** The named pieces of the route's path, decoded. */
  params: Record<string, string>;
  /** The body read as JSON, or undefined. */
  json: unknown;
  rawBody: Buffer;
  /** Scheme and host that the request came to, without a trailing slash. */
  origin: string;
  /** The same server over TLS, for the pictures that the app shows only over https. */
  tlsOrigin: string;
};

export type SandboxAnswer = {
  status?: number;
  /** Sent as JSON. Paths to pictures in it ("/img/…", "/uploads/…") go out absolute. */
  json?: unknown;
  body?: string | Buffer;
  headers?: Record<string, string>;
};

export type Handler = (request: SandboxRequest) => SandboxAnswer | Promise<SandboxAnswer>;

/**
 * `path` holds named pieces as ":id"; a last piece "*" stands for any rest. A slash at the end makes
 * no difference. The first route that fits answers; GET routes answer HEAD too.
 */
export type Route = {
  method: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'HEAD';
  path: string;
  handler: Handler;
};
