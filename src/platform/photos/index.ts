import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';

import { fitPhoto } from './fitPhoto';
import type { PhotoOptions, Photos } from './types';

// Since Android 11 an app may add photos of its own without asking.
const SAVING_IS_FREE = 30;

const missingPermission = (message: string) =>
  Object.assign(new Error(message), { code: 'E_PERMISSION_MISSING' });

const saveToLibrary = async (uri: string) => {
  if (Number(Platform.Version) < SAVING_IS_FREE && !(await requestPermissionsAsync(true)).granted) {
    throw missingPermission('No permission to save photos');
  }
  await Asset.create(uri);
};

const pickerOptions = (crop: PhotoOptions['crop']): ImagePickerOptions => ({
  mediaTypes: 'images',
  allowsEditing: crop !== undefined,
  aspect: crop && !crop.isFree ? [crop.width, crop.height] : undefined,
});

const fitAll = (assets: ImagePickerAsset[], options: PhotoOptions) =>
  Promise.all(
    assets.map(({ fileName, ...photo }) =>
      fitPhoto({ ...photo, fileName: fileName ?? undefined }, options),
    ),
  );

export const photos: Photos = {
  takePhoto: async ({ saveToLibrary: isKept, ...options } = {}) => {
    // The picker asks for the camera permission itself, and fails when it is refused.
    const { assets } = await launchCameraAsync(pickerOptions(options.crop)).catch(
      (error: Error) => {
        throw /permission/i.test(error.message) ? missingPermission(error.message) : error;
      },
    );
    if (!assets?.[0]) return null;
    // A failure to save the copy to the library must not lose the photo.
    if (isKept) await saveToLibrary(assets[0].uri).catch(() => {});
    return fitAll(assets, options);
  },

  pickPhotos: async ({ limit = 1, ...options } = {}) => {
    const { assets } = await launchImageLibraryAsync({
      // The crop step takes one photo at a time.
      ...pickerOptions(limit === 1 ? options.crop : undefined),
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
    });
    return assets && fitAll(assets.slice(0, limit), options);
  },

  saveToLibrary,

  // React Native's `FormData` reads the file from its URI when the request is sent.
  toUpload: async (uri, name, type) => ({ uri, name, type }) as unknown as Blob,
};
export type * from './types';
