import sharp from 'sharp';

export type Size = { width: number; height: number };

const KEPT = 600;
const kept = new Map<string, Promise<Buffer>>();

/** The drawing as a picture file. The pictures asked for last are kept in memory. */
export function rendered(
  key: string,
  draw: () => string,
  size: Size,
  format: 'jpeg' | 'png',
): Promise<Buffer> {
  const known = kept.get(key);
  const picture = known ?? encode(draw(), size, format);
  kept.delete(key);
  kept.set(key, picture);
  if (!known) {
    picture.catch(() => kept.delete(key));
    if (kept.size > KEPT) kept.delete(kept.keys().next().value ?? key);
  }
  return picture;
}

function encode(svg: string, size: Size, format: 'jpeg' | 'png'): Promise<Buffer> {
  // The outermost element takes the size, so that the drawing is sharp at any scale.
  const sized = svg.replace(
    '<svg ',
    `<svg width="${size.width}" height="${size.height}" preserveAspectRatio="xMidYMid slice" `,
  );
  const image = sharp(Buffer.from(sized));
  return format === 'jpeg'
    ? image.flatten({ background: '#ffffff' }).jpeg({ quality: 84 }).toBuffer()
    : image.png().toBuffer();
}
