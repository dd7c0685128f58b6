import type { IncomingHttpHeaders } from 'node:http';

import type { SandboxRequest } from './types.ts';

type LogEntry = {
  time: string;
  method: string;
  path: string;
  query: string;
  headers: IncomingHttpHeaders;
  body: unknown;
  /** 0 until the answer leaves, and when the connection was dropped. */
  status: number;
};

/** An entry as its reader gets it, in JSON. */
export type SeenRequest = Omit<LogEntry, 'headers'> & { headers: Record<string, string> };

const MOST_ENTRIES = 5000;

export function createRequestLog() {
  let entries: LogEntry[] = [];
  return {
    entries: () => entries,
    clear() {
      entries = [];
    },
    add(request: Omit<SandboxRequest, 'params'>): LogEntry {
      const { method, path, rawQuery: query, headers, json, rawBody } = request;
      const time = new Date().toISOString();
      const entry = { time, method, path, query, headers, body: json ?? plain(rawBody), status: 0 };
      entries.push(entry);
      if (entries.length > MOST_ENTRIES) entries = entries.slice(-MOST_ENTRIES / 2);
      return entry;
    },
  };
}

/** Files are named by their size. */
function plain(body: Buffer): string | undefined {
  if (body.length === 0) return undefined;
  return body.includes(0) ? `(${body.length} bytes)` : body.toString('utf8');
}
