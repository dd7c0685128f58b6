/*
 * Uploads a listing's photos and builds the body of its update. processListingImages comes first:
 * it swaps device addresses for web addresses and counts the failures, and its images then belong
 * in the values given to transformFormDataToPayload, which sends each photo's uri as it stands. A
 * failed upload is logged and does not stop the others. In the body, undefined marks a field to
 * leave out, since JSON drops it.
 */
import { serializeDescriptionForSave } from '@packages/description-html';
import type { EditListingImage, ValidListing } from '@packages/seller';

import { photos } from '@/platform/photos';
import { postImage } from '@/queries/ownListings';
import { capitalize } from '@/shared/lib/capitalize';
import { HttpClientError } from '@/utils/http';
import { LOGGER } from '@/utils/logging';

type Engine = NonNullable<ValidListing['engines']>[number];

/** Still on the device: every address that is none of the web. */
export const isLocalImage = (address: string): boolean => !/^https?:\/\//.test(address);

/**
 * Joins what is known of a failure into one line, such as "error=Refused | responseStatus=422".
 * Parts that do not apply are falsy and filtered out.
 */
const describeFailure = (error: unknown): string => {
  // Only an HttpClientError has a response to read; the empty object lets the destructuring work
  // for anything else that was thrown.
  const { response } = error instanceof HttpClientError ? error : {};
  return [
    `error=${error instanceof Error ? error.message : error}`,
    response && `responseStatus=${response.status}`,
    response?.data && `responseData=${JSON.stringify(response.data)}`,
  ]
    .filter(Boolean)
    .join(' | ');
};

export const logFailure = (what: string, error: unknown): void =>
  LOGGER.error(`EditListing ${what} | ${describeFailure(error)}`);

/** The web site answers with an address, or with a record that holds it. */
export const readUploadedAddress = (answer: unknown): string => {
  // Object() turns null and undefined into an empty object, so the destructuring cannot throw. For
  // a text it gives a String wrapper, whose link is a built-in function; the check for strings
  // below passes over it.
  const { url, imageUrl, image, link } = Object(answer) as Record<string, unknown>;
  // The bare answer is tried first, then the keys in this order; an empty url does not hide a
  // filled link.
  const address = [answer, url, imageUrl, image, link].find(
    (candidate) => typeof candidate === 'string' && candidate !== '',
  );
  if (!address) throw new Error('The upload was answered without an image address');
  return address as string;
};

const uploadImage = async (address: string): Promise<string> => {
  // The part after the last slash, so /tmp/a.png is sent as a.png with type image/png. An address
  // that ends in a slash leaves nothing, hence the fallback.
  const name = address.split('/').pop() || 'image.jpg';
  const form = new FormData();
  const type = name.endsWith('.png') ? 'image/png' : 'image/jpeg';
  form.append('file', await photos.toUpload(address, name, type));
  return readUploadedAddress(await postImage(form));
};

/** The photo with its address on the web site, or, where that failed, the one it was to replace. */
const settleImage = async (image: EditListingImage) => {
  // A photo already on the web passes through untouched and is not sent again.
  if (!isLocalImage(image.uri)) return { image };
  try {
    const uri = await uploadImage(image.uri);
    // Both addresses are set, so a later failed replacement of this photo can fall back on
    // originalUri.
    return { image: { ...image, uri, originalUri: uri } };
  } catch (error) {
    logFailure('photo upload failed', error);
    const { originalUri } = image;
    // Only a web address can stand in: an originalUri on the device would be of no use to the
    // server. Without one the photo is dropped, and in both cases it counts as missing.
    const former = originalUri && !isLocalImage(originalUri) && { ...image, uri: originalUri };
    return { image: former || undefined, isMissing: true };
  }
};

/** Sends the photos that are still on the device. */
export const processListingImages = async (images: readonly EditListingImage[]) => {
  // settleImage catches upload errors itself, so one lost photo does not reject the whole batch,
  // and the results keep the order of the photos.
  const settled = await Promise.all(images.map(settleImage));
  return {
    images: settled.flatMap(({ image }) => image ?? []),
    missing: settled.filter(({ isMissing }) => isMissing).length,
  };
};

const writeEngine = (
  { engineType, fuelType, engineMake, engineModel, totalHorsepower, engineHours }: Engine,
  index: number,
) => ({
  id: `engine-${index}-${Date.now()}`,
  engine: capitalize(engineType || 'other'),
  fuelType: capitalize(fuelType || 'other'),
  engineMake: engineMake ?? '',
  engineModel: engineModel ?? '',
  horsePower: totalHorsepower ?? '',
  engineHours: engineHours ?? '',
});

/**
 * Zero, negative, null and undefined all give undefined and so stay out of the body.
 */
const positive = (value?: number | null) => (value && value > 0 ? value : undefined);
const writeHull = (material: string) =>
  material.toLowerCase() === 'pvc' ? 'PVC' : capitalize(material);

/** The body of an update. What is not in it stays as the server has it. */
export const transformFormDataToPayload = (values: ValidListing) => ({
  listing: {
    description: serializeDescriptionForSave(values.description),
    price: values.price,
    length: values.length,
    city: values.city,
    countrySubDivisionCode: values.state,
    postalCode: values.zip,
    countryCode: values.country,
    hullMaterial: writeHull(values.hullMaterial),
    hin: values.hin || undefined,
    designer: values.designer || undefined,
    boatName: values.boatName || undefined,
    loa: positive(values.loa),
    beam: positive(values.beam),
    clearance: positive(values.bridgeClearance),
    fuelTank: positive(values.fuelCapacity),
    holding: positive(values.holdingTankCapacity),
    water: positive(values.freshWaterTank),
    cruisingSpeed: positive(values.cruisingSpeed),
    maxSpeed: positive(values.maxSpeed),
    accommodations: values.accommodations,
    mechanicalEquipment: values.mechanicalEquipment,
    galleyEquipment: values.galleyEquipment,
    deckHullEquipment: values.deckHullEquipment,
    navigationSystems: values.navigationSystems,
    additionalEquipment: values.additionalEquipment,
    engines: values.engines?.length ? values.engines.map(writeEngine) : undefined,
    photos: values.images.length > 0 ? values.images.map(({ uri }) => uri) : undefined,
    video: values.youtubeUrl || undefined,
  },
});
