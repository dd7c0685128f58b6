/*
 * Turns a listing's media into gallery pictures whose addresses ask the image service for a preset
 * width, ratio and format. A preset from `IMAGE_SIZES` goes into `getImageSourceObjects`, which
 * keeps the photos that have an address and has `normalizeBoatImageUrl` rewrite each one. Missing
 * or unreadable values end as empty text, 0 or an empty list, not as exceptions.
 */
import type { ListingMedia } from './boats/types';

const VALID_RATIOS = {
  DEFAULT: 'default',
  THREE_TO_TWO: '3:2',
  FOUR_TO_THREE: '4:3',
  SIXTEEN_TO_NINE: '16:9',
  SQUARE: '1:1',
} as const;

const VALID_FORMATS = { JPG: 'jpg', WEBP: 'webp', AVIF: 'avif' } as const;

interface ImageSizePreset {
  width: number;
  ratio: (typeof VALID_RATIOS)[keyof typeof VALID_RATIOS];
  format: (typeof VALID_FORMATS)[keyof typeof VALID_FORMATS];
}

const webp = (width: number, ratio: ImageSizePreset['ratio']): ImageSizePreset => ({
  width,
  ratio,
  format: VALID_FORMATS.WEBP,
});

export const IMAGE_SIZES = {
  LIST_ITEM: webp(800, VALID_RATIOS.DEFAULT),
  GALLERY_THUMB: webp(800, VALID_RATIOS.THREE_TO_TWO),
  CAROUSEL_CARD: webp(480, VALID_RATIOS.SQUARE),
  TYPE_TILE: webp(240, VALID_RATIOS.SQUARE),
  INBOX: webp(400, VALID_RATIOS.SQUARE),
  FULL_SCREEN: webp(2560, VALID_RATIOS.THREE_TO_TWO),
} as const;

/**
 * `uri` keeps the address as the listing gave it, and `source.uri` holds the one with the size. A
 * photo whose address is not absolute stays in the list with an empty `source.uri`. Width and
 * height are those of the listing, or 0 when missing or not numeric.
 */
export interface ImageSourceObject {
  height: number;
  width: number;
  mediaType: 'image';
  uri: string;
  source: { uri: string };
}

const SIZE_PARAMETERS = ['w', 'h', 'ratio', 'exact', 'format'];

/** Asks the image service for the size; empty text for what is no absolute address. */
export function normalizeBoatImageUrl(address: string | null | undefined, size: ImageSizePreset) {
  let url: URL;
  try {
    // There is no base address, so a relative path throws here just as empty text does, and the
    // catch turns both into empty text.
    url = new URL(address?.trim() ?? '');
  } catch {
    return '';
  }
  const query = url.searchParams;
  // Old sizes must go first, because `append` would leave a second value beside them. For
  // `LIST_ITEM`, `?w=300&v=2` becomes `?v=2&w=800&exact=&ratio=default&format=webp`. An old `h` is
  // removed and not set again.
  SIZE_PARAMETERS.forEach((name) => query.delete(name));
  query.append('w', String(size.width));
  query.append('exact', '');
  query.append('ratio', size.ratio);
  query.append('format', size.format);
  return url.toString();
}

/**
 * Upper and lower case are alike here, and an entry without a type is no photo.
 */
export const isPhoto = ({ mediaType }: Pick<ListingMedia, 'mediaType'>) =>
  mediaType?.toLowerCase() === 'image';

/** The photos of a listing as a gallery shows them. */
export const getImageSourceObjects = (
  media: readonly ListingMedia[] | undefined,
  size: ImageSizePreset,
): ImageSourceObject[] =>
  (media ?? []).filter(isPhoto).flatMap(({ uri, width, height }) =>
    uri
      ? [
          {
            height: Number(height) || 0,
            width: Number(width) || 0,
            mediaType: 'image',
            uri,
            source: { uri: normalizeBoatImageUrl(uri, size) },
          },
        ]
      : [],
  );

export const isSecuredMediaUrl = (address: string) => address.startsWith('https://');

/** Where a list of pictures starts when it is asked to start at `index`. */
export const getSafeInitialIndex = (index: number | undefined, list: readonly unknown[]): number =>
  index === undefined || Number.isNaN(index) || list.length === 0
    ? 0
    : Math.min(index, list.length - 1);
