const MOST_CROPS = 500;

/** By the photo's address without the crop's size. */
const crops = new Map<string, string>();
const photoOf = (address: string) => address.split('?')[0]!;

/** The device has this picture now. */
export const rememberCrop = (address: string): void => {
  crops.set(photoOf(address), address);
  if (crops.size > MOST_CROPS) crops.delete(crops.keys().next().value!);
};

/** What the device has of a photo: it stands in while another crop is on its way. */
export const findLoadedCrop = (address: string): string | undefined => crops.get(photoOf(address));
