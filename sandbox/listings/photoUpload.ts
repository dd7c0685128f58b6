/*
 * Accepts a photo as a multipart upload, keeps it in memory and serves it again under the address
 * that the upload returned. Both routes share one map, which lasts as long as the routes do.
 */
import { failure } from '../http/answers.ts';
import type { Route, SandboxRequest } from '../http/types.ts';

const TYPES = [
  { extension: 'jpg', type: 'image/jpeg', start: Buffer.from([0xff, 0xd8, 0xff]) },
  { extension: 'png', type: 'image/png', start: Buffer.from([0x89, 0x50, 0x4e, 0x47]) },
];

export function createPhotoRoutes(): Route[] {
  const files = new Map<string, { content: Buffer; type: string }>();
  return [
    {
      method: 'POST',
      path: '/fsbo/rest/uploadImage',
      handler: (request) => {
        const content = sentFile(request);
        // The leading bytes decide the format; the type that the client declares is not consulted.
        const format = TYPES.find(({ start }) => content?.subarray(0, start.length).equals(start));
        if (!content || !format) return failure(400, 'Send a JPEG or PNG as the part "file"');
        // Nothing is ever removed, so the count gives fresh names: a PNG sent first becomes
        // "1.png", a JPEG after it "2.jpg".
        const name = `${files.size + 1}.${format.extension}`;
        files.set(name, { content, type: format.type });
        return { json: { url: `/uploads/${name}` } };
      },
    },
    {
      method: 'GET',
      path: '/uploads/:name',
      handler: ({ params }) => {
        const file = files.get(params.name ?? '');
        if (!file) return failure(404, 'No such file');
        return { body: file.content, headers: { 'Content-Type': file.type } };
      },
    },
  ];
}

/** The content of the part "file". Some clients name no boundary; the body's first line shows it. */
function sentFile({ rawBody }: SandboxRequest): Buffer | undefined {
  const boundary = rawBody.subarray(0, rawBody.indexOf('\r\n'));
  if (!boundary.toString('latin1').startsWith('--')) return undefined;
  let start = 0;
  while (start >= 0) {
    const head = start + boundary.length + 2;
    const content = rawBody.indexOf('\r\n\r\n', head);
    // The line break before the boundary belongs to the delimiter, so the content ends ahead of
    // it.
    const end = rawBody.indexOf(Buffer.concat([Buffer.from('\r\n'), boundary]), content);
    if (content < 0 || end < 0) return undefined;
    // The word boundary keeps `filename="file"` from matching.
    if (/\bname="?file"?(;|\r|$)/i.test(rawBody.toString('utf8', head, content))) {
      return rawBody.subarray(content + 4, end);
    }
    // Skips that line break, so `start` is at the next boundary.
    start = end + 2;
  }
  return undefined;
}
