/*
 * Answers requests from a folder of built files and keeps what it has read, plain and gzipped, in
 * a map for the whole process. The function that `createStaticFiles` returns turns the request
 * path into a file name, lets `load` fetch it, and picks headers by extension and name. A result
 * of undefined means that there is nothing to serve, and the caller decides what follows.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { decodeOnce } from './router.ts';
import type { SandboxAnswer, SandboxRequest } from './types.ts';

const compress = promisify(gzip);

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};
/**
 * Tested against the media type, not the file name. PNG, JPEG and WOFF are compressed already, so
 * gzip would gain little there.
 */
const COMPRESSED = /^(text\/|application\/json|image\/svg)|^font\/(ttf|otf)/;
/**
 * A dot or dash, at least 20 lowercase hex digits, then a dot. Such a file may be cached for a
 * year, so its name has to change whenever its content does.
 */
const HASHED_NAME = /[.-][0-9a-f]{20,}\./;

const NOT_BUILT =
  '<!doctype html><title>Quaymart sandbox</title><p>The sandbox runs. The app has not been built for the browser yet.</p>';

type StoredFile = { changed: number; plain: Buffer; zipped: Buffer | undefined };

/** Shared by all sandboxes of a process: compressing the app takes longer than starting one. */
const files = new Map<string, StoredFile>();

async function load(path: string): Promise<StoredFile | undefined> {
  const found = await stat(path).catch(() => undefined);
  if (!found?.isFile()) return undefined;
  const stored = files.get(path);
  // The modification time decides whether the kept copy still holds, so a rebuilt file is read
  // afresh without a restart.
  if (stored?.changed === found.mtimeMs) return stored;
  const plain = await readFile(path);
  const zipped = COMPRESSED.test(typeOf(path)) ? await compress(plain) : undefined;
  const file = { changed: found.mtimeMs, plain, zipped };
  files.set(path, file);
  return file;
}

/** Injects the values that the platform stand-ins return, unless the page already has some. */
function withStartValues(html: Buffer, values: object): string {
  // The inner call makes the JSON text, the outer one turns that text into a script string
  // literal. Without the escape of "<", a value that contains a closing script tag would end the
  // script early.
  const text = JSON.stringify(JSON.stringify(values)).replaceAll('<', '\\u003c');
  return String(html).replace(
    '<head>',
    `<head><script>sessionStorage.quaymartTest ??= ${text}</script>`,
  );
}

/** The built app: its files, and its one page for every address that is no file. */
export function createStaticFiles(folder: string, startValues?: object) {
  return async ({ path, headers }: Pick<SandboxRequest, 'path' | 'headers'>) => {
    // A path that begins with a slash cannot climb out of the folder once it is normalised.
    const name = normalize(`/${decodeOnce(path)}`);
    if (name.includes('\0')) return undefined;
    // An address without an extension counts as a page only if the client accepts HTML:
    // `/boats/12` opened in a browser gets index.html, while a missing `/logo.png` gets undefined.
    const isPage = name === '/' || (!extname(name) && /text\/html/.test(headers.accept ?? ''));
    const target = join(folder, isPage ? 'index.html' : name);
    const file = await load(target);
    if (!file) return isPage && name === '/' ? page(NOT_BUILT) : undefined;
    // This page is put together per request, so it goes out without the stored gzip form and
    // without cache headers.
    if (isPage && startValues) return page(withStartValues(file.plain, startValues));
    const zipped = /\bgzip\b/.test(String(headers['accept-encoding'])) ? file.zipped : undefined;
    // Caching goes by the requested name, so `/` is checked again on each visit and a new build
    // shows up. `Vary` keeps a shared cache from giving gzip to a client that did not ask for it.
    const answer: SandboxAnswer = {
      body: zipped ?? file.plain,
      headers: {
        'Content-Type': typeOf(target),
        'Cache-Control': HASHED_NAME.test(name)
          ? 'public, max-age=31536000, immutable'
          : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(zipped && { 'Content-Encoding': 'gzip' }),
      },
    };
    return answer;
  };
}

export function page(html: string): SandboxAnswer {
  return { body: html, headers: { 'Content-Type': 'text/html; charset=utf-8' } };
}

function typeOf(path: string): string {
  return TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream';
}
