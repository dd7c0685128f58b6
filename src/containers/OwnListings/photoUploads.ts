/*
 * Brings a listing's photos to the web site before the listing itself is saved.
 * processListingImages starts all photos at once; each is uploaded if it lies on the device, and
 * its web address is noted in the caller's ArrivedPhotos map. Passing the same map to a later
 * attempt spares photos that have already arrived. A failure costs only that photo, which is
 * replaced by its former web version or dropped, and is reported and counted.
 */
import type { EditListingImage } from '@packages/seller';

import { reportFailure } from '@/lib/reportFailure';
import { photos } from '@/platform/photos';
import { postImage } from '@/queries/ownListings';
import { HttpClientError } from '@/utils/http';
import { LOGGER } from '@/utils/logging';
import { isRecord } from '@/utils/search/bodyParams';

/** Any address that is not an http(s) URL is a file on the device. */
const isLocalImage = (address: string): boolean => !/^https?:\/\//.test(address);

/**
 * Uses || rather than ??, so an empty uri also falls back on originalUri.
 */
export const addressOf = ({ uri, originalUri }: EditListingImage): string =>
  uri || originalUri || '';
/**
 * Empty for an address that ends in a slash; callers supply their own fallback.
 */
const fileNameOf = (address: string): string => address.split('/').pop() ?? '';

export const log = (...parts: string[]): void => LOGGER.info(`EditListing ${parts.join(' | ')}`);

const messageOf = (error: unknown): string =>
  error instanceof Error ? error.message : String(error);

export const logFailure = (what: string, error: unknown): void => {
  const { response } = error instanceof HttpClientError ? error : {};
  const data = response?.data;
  // Response parts are left falsy when there is no response and are filtered out below. A text
  // body is logged as it is, since JSON.stringify would add quotes and escapes.
  const parts = [
    `EditListing ${what}`,
    `error=${messageOf(error)}`,
    response && `responseStatus=${response.status}`,
    data && `responseData=${typeof data === 'string' ? data : JSON.stringify(data)}`,
  ];
  reportFailure(parts.filter(Boolean).join(' | '), error);
};

/**
 * A bare address is not valid JSON and comes back unchanged, while an address sent as JSON text
 * loses its quotes.
 */
const readJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

/** The web site answers with an address, or with a record that holds it. */
export const readUploadedAddress = (answer: string): string => {
  const body = readJson(answer);
  // Reached both by an empty body, which fails to parse and is returned as is, and by the JSON
  // text "".
  if (body === '') {
    throw new Error('Upload succeeded but response contained an empty string URL');
  }
  // A bare 7, for instance, parses as a number and ends here.
  if (typeof body !== 'string' && !isRecord(body)) {
    throw new Error('Invalid response format from upload endpoint');
  }
  const found = isRecord(body) ? [body.url, body.imageUrl, body.image, body.link] : [body];
  // Rejects HTML (from a captive portal, for example) and truncated JSON.
  const address = found.find((one) => typeof one === 'string' && /^[^\s<"]+$/.test(one));
  if (!address)
    throw new Error('Upload succeeded but response contained no recognizable image URL');
  return address as string;
};

/** By a photo's id: the file that arrived last, and its URL on the web site. */
export type ArrivedPhotos = Map<string, { address: string; uri: string }>;

const uploadImage = async (address: string, signal?: AbortSignal): Promise<string> => {
  const name = fileNameOf(address) || 'image.jpg';
  const type = name.endsWith('.png') ? 'image/png' : 'image/jpeg';
  log('photo upload start', `uriSuffix=${name}`, `fileType=${type}`);
  try {
    const form = new FormData();
    form.append('file', await photos.toUpload(address, name, type));
    return readUploadedAddress(await postImage(form, signal));
  } catch (error) {
    const suffix = fileNameOf(address) || address.slice(-30);
    logFailure(`photo upload failed | uriSuffix=${suffix} | fileType=${type}`, error);
    // Thrown again so that settleImage stops before noting the photo as arrived and
    // processListingImages counts it as missing.
    throw error;
  }
};

/** The photo with its address on the web site. */
const settleImage = async (
  image: EditListingImage,
  arrived: ArrivedPhotos,
  signal?: AbortSignal,
): Promise<EditListingImage> => {
  const address = addressOf(image);
  if (!address) throw new Error('Image is missing both uri and originalUri fields');
  // The address is compared as well as the id: a new picture under an old id has to be uploaded,
  // the same picture after a failed save does not.
  if (arrived.get(image.id)?.address !== address) {
    const uri = isLocalImage(address) ? await uploadImage(address, signal) : address;
    // Set only after the upload succeeded. If it fails, the entry of the former picture survives,
    // and findFormer can use it.
    arrived.set(image.id, { address, uri });
  }
  const { uri } = arrived.get(image.id)!;
  // An unchanged photo is returned as the same object. One with an empty uri gets its web address
  // filled in here.
  return uri === image.uri ? image : { ...image, uri, originalUri: uri };
};

/** The previously uploaded photo, if any, to keep when its replacement failed to upload. */
const findFormer = (image: EditListingImage, arrived: ArrivedPhotos): EditListingImage[] => {
  // The last upload of this editing session is newer than originalUri, so it goes first. A device
  // address is refused, as the server could not show it.
  const uri = arrived.get(image.id)?.uri ?? image.originalUri;
  return uri && !isLocalImage(uri) ? [{ ...image, uri }] : [];
};

/** Sends the photos that have not arrived yet, all at once, and counts those that got lost. */
export const processListingImages = async (
  images: readonly EditListingImage[],
  arrived: ArrivedPhotos,
  signal?: AbortSignal,
) => {
  // The check for an empty address is needed because isLocalImage takes '' for a file on the
  // device.
  const local = images.map(addressOf).filter((address) => address && isLocalImage(address)).length;
  log('processListingImages', `totalImages=${images.length}`, `localToUpload=${local}`);
  // allSettled waits for every photo and does not reject, so one failure leaves the other uploads
  // their result.
  const settled = await Promise.allSettled(
    images.map((image) => settleImage(image, arrived, signal)),
  );

  // Results come in the order of the photos, so the index leads back to the photo that failed.
  // flatMap lets findFormer return one photo or none.
  const kept = settled.flatMap((result, index) => {
    if (result.status === 'fulfilled') return result.value;
    const image = images[index]!;
    const name = addressOf(image)
      ? `uriSuffix=${fileNameOf(addressOf(image)).slice(-40)}`
      : 'no uri';
    const place = `image ${index + 1} of ${images.length} (${name})`;
    const { reason } = result;
    reportFailure(
      `EditListing image processing failed for ${place} | ${messageOf(reason)}`,
      reason,
    );
    return findFormer(image, arrived);
  });
  // A photo saved by its former version still counts: with three photos, two of them failed and
  // one of those replaced, images has 2 entries and missing is 2.
  const missing = settled.filter(({ status }) => status === 'rejected').length;
  log(
    'processListingImages complete',
    `uploaded=${local - missing}`,
    `failed=${missing}`,
    'proceedingToPatch=true',
  );
  return { images: kept, missing };
};
