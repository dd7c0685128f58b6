/** @jest-environment node */
import sharp from 'sharp';

import type { Boat } from '../catalogue/types.ts';
import type { SandboxRequest } from '../http/types.ts';
import { createPictureRoutes } from './index.ts';

/**
 * Boat 3 has a class that no design is named after, to show that such a boat gets photos too.
 */
const BOATS: Record<number, string> = { 1: 'power-center', 2: 'sail-sloop', 3: 'never-heard-of' };

const routes = createPictureRoutes((id) =>
  BOATS[id] ? ({ id, boatClass: BOATS[id], engines: [] } as unknown as Boat) : undefined,
);

/** Asks the first route that fits, as the server does. */
async function ask(path: string, query: Record<string, string> = {}) {
  const pieces = path.split('/');
  const route = routes.find(({ path: pattern }) => {
    const names = pattern.split('/');
    // A piece that starts with a colon fits any text; the number of pieces must agree, so
    // '/img/logo.png' cannot fit a longer pattern.
    return names.length === pieces.length && names.every((n, i) => n[0] === ':' || n === pieces[i]);
  });
  const names = route?.path.split('/') ?? [];
  // Cuts the colon off each name. Fixed pieces land here as well, with their first letter missing.
  const params = Object.fromEntries(names.map((name, i) => [name.slice(1), pieces[i] ?? '']));
  return route?.handler({ path, query, params } as unknown as SandboxRequest);
}

const bytes = async (path: string, query?: Record<string, string>) => {
  const body = (await ask(path, query))?.body;
  if (!Buffer.isBuffer(body)) throw new Error(`No picture at ${path}`);
  return body;
};

test('every boat and every number has a photo of its own', async () => {
  const paths = [1, 2, 3].flatMap((id) => [1, 2, 3, 4, 5, 6].map((n) => `/img/${id}/${n}.jpg`));
  const photos = await Promise.all(paths.map((path) => bytes(path, { w: '300' })));
  const facts = await Promise.all(photos.map((photo) => sharp(photo).metadata()));

  // Equal pictures would collapse in the set, so 18 paths must leave 18 entries.
  expect(new Set(photos.map((photo) => photo.toString('base64'))).size).toBe(paths.length);
  // Only the width is asked for; 200 follows from the drawing's 1200 to 800.
  expect(facts.every((f) => f.format === 'jpeg' && f.width === 300 && f.height === 200)).toBe(true);
});

test.each([
  ['/img/types/1.jpg', 'jpeg'],
  ['/img/logos/601.png', 'png'],
  ['/img/people/1.png', 'png'],
  ['/img/logo.png', 'png'],
])('%s is drawn', async (path, format) => {
  // Sizes far out of range must still give a picture.
  const picture = sharp(await bytes(path, { w: '99999', h: '-1' }));
  expect((await picture.metadata()).format).toBe(format);
  // A blank picture has one colour only.
  expect((await picture.stats()).entropy).toBeGreaterThan(0.5);
});

test.each(['/img/99/1.jpg', '/img/1/0.jpg', '/img/1/1.gif', '/img/x/1.jpg', '/img/people/x.png'])(
  '%s does not exist',
  async (path) => {
    // Uses `ask`, as `bytes` throws without a picture. A path that fits no route gives undefined,
    // so a handler has to answer 404 itself.
    expect((await ask(path))?.status).toBe(404);
  },
);
