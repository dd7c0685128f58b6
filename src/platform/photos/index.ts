import { requireNativeModule } from 'expo';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

import { fitPhoto } from './fitPhoto';
import type { Photos } from './types';

// The picker's own camera wants a permission that taking a photo with the camera app does not need.
const camera = requireNativeModule<{
  takePhoto(): Promise<{ uri: string; width: number; height: number } | null>;
}>('PhotoCapture');

// Since Android 11 an app may add photos of its own without asking.
const SAVING_IS_FREE = 30;

const saveToLibrary = async (uri: string) => {
  if (Number(Platform.Version) < SAVING_IS_FREE && !(await requestPermissionsAsync(true)).granted) {
    throw Object.assign(new Error('No permission to save photos'), {
      code: 'E_PERMISSION_MISSING',
    });
  }
  await Asset.create(uri);
};

export const photos: Photos = {
  takePhoto: async ({ saveToLibrary: isKept, ...options } = {}) => {
    const taken = await camera.takePhoto();
    if (!taken) return null;
    // The photo is there, whatever becomes of its copy.
    if (isKept) await saveToLibrary(taken.uri).catch(() => {});
    return [await fitPhoto(taken, options)];
  },

  pickPhotos: async ({ limit = 1, ...options } = {}) => {
    const { crop } = options;
    const { assets } = await launchImageLibraryAsync({
      mediaTypes: 'images',
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
      // The system's editor takes one photo at a time.
      allowsEditing: crop !== undefined && limit === 1,
      aspect: crop && !crop.isFree ? [crop.width, crop.height] : undefined,
    });
    if (!assets) return null;
    return Promise.all(
      assets
        .slice(0, limit)
        .map(({ fileName, ...photo }) =>
          fitPhoto({ ...photo, fileName: fileName ?? undefined }, options),
        ),
    );
  },

  saveToLibrary,

  // The toolkit reads the file itself when it sends the form.
  toUpload: async (uri, name, type) => ({ uri, name, type }) as unknown as Blob,
};
export type * from './types';
