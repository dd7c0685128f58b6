/*
 * Checks that saving reports success as true or false and that a refusal alone raises an alert.
 * The refusal is set through the test door, which is reset after each case.
 */
import { renderHook } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { MediaPermissionsProvider, useMediaPermissions } from './MediaPermissionsProvider';

afterEach(testDoor.reset);

// The columns are the case's name, whether the library refuses, the expected result and the number
// of alerts.
test.each([
  ['saved', false, true, 0],
  ['refused by the photo library', true, false, 1],
])('a photo that is %s', async (_case, isRefused, isSaved, alerts) => {
  testDoor.fail('device.photos.saveToLibrary', isRefused);
  const { result } = await renderHook(useMediaPermissions, { wrapper: MediaPermissionsProvider });

  expect(await result.current.savePhotoToGallery('file:///photo.jpg')).toBe(isSaved);
  const shown = testDoor.calls('device.showAlert');
  expect(shown).toHaveLength(alerts);
  if (isRefused) expect(shown[0]?.args.slice(0, 2)).toEqual(['Error', 'Could not save the photo.']);
});
