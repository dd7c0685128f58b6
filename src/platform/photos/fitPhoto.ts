/*
 * Crops a photo around its middle, scales it and saves it as JPEG. A crop that is not free fixes
 * both shape and final size; otherwise the proportions stay and the photo is at most shrunk.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { Photo, PhotoOptions } from './types';

type Source = Pick<Photo, 'uri' | 'width' | 'height' | 'fileName'>;

/** The largest part of the given shape, from the middle. */
export const middle = (photo: { width: number; height: number }, ratio: number) => {
  // The photo's own sides are the upper bounds: 1200 by 2000 at 4:3 gives 1200 by 900, starting at
  // y 550.
  const width = Math.min(photo.width, Math.round(photo.height * ratio));
  const height = Math.min(photo.height, Math.round(photo.width / ratio));
  return {
    x: Math.floor((photo.width - width) / 2),
    y: Math.floor((photo.height - height) / 2),
    width,
    height,
  };
};

/** Brings a photo to the wanted shape and size. */
export const fitPhoto = async (photo: Source, options: PhotoOptions = {}): Promise<Photo> => {
  // A free crop fixes no shape, but its size still serves as the default limit.
  const { crop, maxWidth = crop?.width, maxHeight = crop?.height, quality = 1, base64 } = options;
  const cropRect = crop && !crop.isFree ? middle(photo, crop.width / crop.height) : undefined;
  const shape = cropRect ?? photo;

  const image = ImageManipulator.manipulate(photo.uri);
  if (cropRect) {
    const { x: originX, y: originY, width, height } = cropRect;
    image.crop({ originX, originY, width, height });
  }
  // The tighter limit decides: 4000 by 3000 within 1000 by 1000 gives 0.25, so 1000 by 750.
  // Without limits the scale is 1 and the size stays.
  const scale = Math.min(
    (maxWidth ?? shape.width) / shape.width,
    (maxHeight ?? shape.height) / shape.height,
  );
  // A fixed crop is brought to exactly the size asked for, which can enlarge a small photo.
  if (cropRect) image.resize({ width: crop?.width, height: crop?.height });
  else if (scale < 1) image.resize({ width: Math.round(shape.width * scale) });

  const saved = await (
    await image.renderAsync()
  ).saveAsync({ base64, compress: quality, format: SaveFormat.JPEG });
  return {
    uri: saved.uri,
    width: saved.width,
    height: saved.height,
    base64: saved.base64,
    mimeType: 'image/jpeg',
    fileName: photo.fileName,
    cropRect,
  };
};
