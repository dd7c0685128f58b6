/*
 * Answers picture requests with generated drawings. A route checks the file name, picks a drawing
 * function and passes its result to jpeg or png, which ask rendered for the bytes under a key and
 * wrap them in an answer. JPEG sizes come from the query, PNG sizes are fixed by the route, and a
 * name that fails its check gets the shared 404 answer.
 */
import type { Boat } from '../catalogue/types.ts';
import type { Handler, Route, SandboxAnswer, SandboxRequest } from '../http/types.ts';
import { drawBoatPhoto } from './photo.ts';
import { drawDealerLogo, drawPortrait, drawWordMark } from './marks.ts';
import { type Size, rendered } from './render.ts';
import { drawTypeTile } from './typeTiles.ts';

const PHOTO: Size = { width: 1200, height: 800 };
const LARGEST_SIDE = 1600;

const NO_PICTURE: SandboxAnswer = {
  status: 404,
  json: { statusCode: 404, error: 'Not Found', message: 'No such picture' },
};

/** The routes below "/img/". `boat` looks a listing up, removed and own ones included. */
export function createPictureRoutes(boat: (id: number) => Boat | undefined): Route[] {
  // The last pattern also fits paths such as /img/types/3.jpg, so the specific routes are listed
  // before it.
  return [
    get('/img/logo.png', async () => png('logo', drawWordMark(), { width: 960, height: 240 })),
    get('/img/types/:file', async (request) => {
      const number = fileNumber(request, 'jpg');
      return number ? jpeg(request, () => drawTypeTile(number)) : NO_PICTURE;
    }),
    get('/img/logos/:file', async (request) => {
      const id = fileNumber(request, 'png');
      return id ? png(`logos/${id}`, drawDealerLogo(id), { width: 480, height: 320 }) : NO_PICTURE;
    }),
    get('/img/people/:file', async (request) => {
      const id = fileNumber(request, 'png');
      return id ? png(`people/${id}`, drawPortrait(id), { width: 400, height: 400 }) : NO_PICTURE;
    }),
    get('/img/:listing/:file', async (request) => {
      const number = fileNumber(request, 'jpg');
      // Digits only, so Number cannot yield NaN or accept forms like 1e3, and a word never reaches
      // boat.
      const shown = /^\d+$/.test(request.params.listing ?? '')
        ? boat(Number(request.params.listing))
        : undefined;
      return number && shown ? jpeg(request, () => drawBoatPhoto(shown, number)) : NO_PICTURE;
    }),
  ];
}

function get(path: string, handler: Handler): Route {
  return { method: 'GET', path, handler };
}

/** 12 for "12.jpg", undefined for any other name. */
function fileNumber(request: SandboxRequest, type: 'jpg' | 'png'): number | undefined {
  // The first digit is 1 to 9, so a match is never 0 and callers can simply test for truth.
  // '012.jpg' fails, and so does '12.png' where a jpg is wanted.
  const [, digits, found] = /^([1-9]\d{0,8})\.(jpg|png)$/.exec(request.params.file ?? '') ?? [];
  return digits && found === type ? Number(digits) : undefined;
}

async function jpeg(request: SandboxRequest, draw: () => string): Promise<SandboxAnswer> {
  const size = askedSize(request.query);
  // The size in the key is the clamped one, so w=5000 and w=1600 without h both use 1600x1067.
  const body = await rendered(`${request.path} ${size.width}x${size.height}`, draw, size, 'jpeg');
  return picture(body, 'image/jpeg');
}

async function png(key: string, svg: string, size: Size): Promise<SandboxAnswer> {
  return picture(await rendered(key, () => svg, size, 'png'), 'image/png');
}

function picture(body: Buffer, type: string): SandboxAnswer {
  return { body, headers: { 'Content-Type': type, 'Cache-Control': 'public, max-age=86400' } };
}

/** The size in `w` and `h`; where one is missing, the other keeps the usual proportions. */
function askedSize({ w, h }: Record<string, string>): Size {
  const width = side(w);
  const height = side(h);
  // 1200 / 800 is 1.5, so w=600 alone gives 600x400, and so does h=400 alone.
  const ratio = PHOTO.width / PHOTO.height;
  if (width && height) return { width, height };
  if (width) return { width, height: Math.round(width / ratio) };
  if (height) return { width: Math.round(height * ratio), height };
  return PHOTO;
}

function side(text: string | undefined): number | undefined {
  // Missing or non-numeric text becomes NaN, which fails the test below just as zero and negatives
  // do. A value of 5 is raised to 16.
  const value = Math.round(Number(text));
  return value > 0 ? Math.min(Math.max(value, 16), LARGEST_SIDE) : undefined;
}
