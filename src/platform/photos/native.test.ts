/*
 * Runs the native `takePhoto` against mocked Expo modules, to check that a copy which cannot be
 * saved does not cost the user the photo.
 */
import { Asset } from 'expo-media-library';

import { photos } from './index';

jest.mock('expo-image-picker', () => ({
  launchCameraAsync: async () => ({
    assets: [{ uri: 'file:///boat.jpg', width: 1200, height: 900 }],
  }),
}));
jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn() },
  // Refused, so the copy fails on either path: at this permission below version 30, in
  // `Asset.create` otherwise.
  requestPermissionsAsync: async () => ({ granted: false }),
}));
jest.mock('./fitPhoto', () => ({ fitPhoto: async (photo: object) => photo }));

test('a photo is there though its copy for the gallery cannot be saved', async () => {
  jest.mocked(Asset.create).mockRejectedValue(new Error('The storage is full'));
  expect(await photos.takePhoto({ saveToLibrary: true })).toMatchObject([
    { uri: 'file:///boat.jpg' },
  ]);
});
