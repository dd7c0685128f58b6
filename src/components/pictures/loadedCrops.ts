const MOST_CROPS = 500;

/** The URL of each photo's last loaded crop, keyed by the photo's URL without the query. */
const crops = new Map<string, string>();
const photoOf = (address: string) => address.split('?')[0]!;

/** Records that this crop has been loaded, and so is in the image cache. */
export const rememberCrop = (address: string): void => {
  crops.set(photoOf(address), address);
  if (crops.size > MOST_CROPS) crops.delete(crops.keys().next().value!);
};

/** An already loaded crop of the same photo, to show while the requested one loads. */
export const findLoadedCrop = (address: string): string | undefined => crops.get(photoOf(address));
