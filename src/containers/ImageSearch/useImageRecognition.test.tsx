/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { sandbox } from '../../../jest/sandbox';
import { ImageRecognitionProvider } from './ImageRecognitionProvider';
import { useImageRecognition } from './useImageRecognition';

const ROUTE = '/image-search';
/**
 * Carries both an address and image data; the first case below leaves the data out.
 */
const PHOTO = { uri: 'file:///boat.jpg', base64: 'Ym9hdA==' };

/**
 * Resets the sandbox before rendering, so that requests counted in one test don't include those of
 * another. The choose helper sets the picker's next answer, opens the gallery and returns the
 * photo the state then holds, which is null if the choice came to nothing.
 */
const renderImageSearch = async () => {
  await sandbox.reset();
  const { result } = await renderHook(useImageRecognition, { wrapper: ImageRecognitionProvider });
  const choose = async (answer: unknown) => {
    testDoor.set('picker', answer);
    await act(() => result.current.handleOpenGallery());
    return result.current.state.asset!;
  };
  return { result, choose };
};

// The picker's answer is set outside the hook and would otherwise carry over into the next test.
afterEach(testDoor.reset);

/**
 * Left out, photo falls back to PHOTO and requests to 1, so a case names only what is special
 * about it.
 */
interface Case {
  photo?: object;
  rule?: object;
  error: string | null;
  requests?: number;
}

// A photo without data fails before anything is sent, hence 0 requests and no rule. The matching
// case answers with isBoat false and still expects no error.
test.each<[string, Case]>([
  ['without its data', { photo: { uri: PHOTO.uri }, error: 'BASE_64_INVALID', requests: 0 }],
  ['of no known boat', { rule: { body: { parameters: [] } }, error: 'NOT_RECOGNIZED' }],
  ['answered with nothing', { rule: { body: '' }, error: 'SERVER_ERROR' }],
  ['that the service fails on', { rule: { status: 500 }, error: 'SERVER_ERROR' }],
  [
    'that matches',
    { rule: { body: { parameters: [{ make: 'Scout' }], isBoat: false } }, error: null },
  ],
])('a photo %s', async (_case, { photo = PHOTO, rule, error, requests = 1 }) => {
  const { result, choose } = await renderImageSearch();
  if (rule) await sandbox.rule({ path: ROUTE, ...rule });
  const asset = await choose(photo);
  await act(() => result.current.performImageRecognition(asset));

  // isWaiting is expected to be true after failures too, because the dialog is visible only while
  // it is set.
  expect(result.current.state).toMatchObject({ error, isLoading: false, isWaiting: true });
  expect(Boolean(result.current.state.assetData)).toBe(error === null);
  expect(await sandbox.requests(ROUTE)).toHaveLength(requests);
});

// A good photo is chosen first in each case, so the test shows that the second choice removes it
// and not merely that none was there.
test.each([
  ['cancelled', null],
  ['without a picture', { uri: '' }],
  ['that fails', { error: { message: 'No camera' } }],
])('a choice %s leaves nothing to search for', async (_case, answer) => {
  const { result, choose } = await renderImageSearch();
  await choose(PHOTO);
  await choose(answer);
  expect(result.current.state).toMatchObject({ asset: null, isWaiting: false });
});

test('the answer for a photo is dropped once another one was asked for', async () => {
  const { result, choose } = await renderImageSearch();
  // The delay of 300 ms leaves time to choose another photo before the answer comes.
  await sandbox.rule({ path: ROUTE, times: 1, delay: 300 });
  const former = await choose(PHOTO);
  // The promise is dropped on purpose: waiting for it would let the answer arrive before the
  // second choice.
  await act(async () => void result.current.performImageRecognition(former));
  // Makes sure the request has really gone out, or there would be no late answer to drop.
  await waitFor(async () => expect(await sandbox.requests(ROUTE)).toHaveLength(1));

  const latter = await choose(PHOTO);
  // 600 ms is twice the delay, so the former answer has had time to arrive before the state is
  // checked.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(result.current.state).toMatchObject({ asset: latter, assetData: null, isLoading: false });
});
