/*
 * Replaces the platform's measuring with callbacks kept by address, so that the test decides when
 * each size arrives and can answer for a picture the hook has already left.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Image } from 'react-native';

import { usePictureSize } from './usePictureSize';

type Measured = (width: number, height: number) => void;

test('fits each picture into the window and ignores the late size of an earlier one', async () => {
  const answers = new Map<string, Measured>();
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(
      (uri: string, measured?: Measured) =>
        Promise.resolve(measured && answers.set(uri, measured)) as never,
    );
  const { result, rerender } = await renderHook(usePictureSize, { initialProps: 'wide' });
  await rerender('tall');
  // This callback was handed out before the change to 'tall', and the cleanup of its effect has
  // switched it off.
  await act(() => answers.get('wide')?.(1000, 500));
  expect(result.current).toBeUndefined();

  // The window of the tests is 750 by 1334.
  await act(() => answers.get('tall')?.(100, 667));
  // Height limits here: min((750 - 24) / 100, 1334 / 667) = min(7.26, 2) = 2.
  expect(result.current).toEqual({ width: 200, height: 1334 });
  await rerender('wide');
  await act(() => answers.get('wide')?.(1000, 500));
  // Width limits here: min(726 / 1000, 1334 / 500) = 0.726.
  expect(result.current).toEqual({ width: 726, height: 363 });
});
