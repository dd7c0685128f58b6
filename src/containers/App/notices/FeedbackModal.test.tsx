/*
 * Checks when the rating question is due and what each answer leaves in the tracking counters. The
 * dialogs are rendered by PlatformHost, so it is mounted beside FeedbackModal, and the answers are
 * pressed by their text. Results are read from a store made for each start and from the calls
 * testDoor has recorded.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { PlatformHost } from '@/platform/host';
import { testDoor } from '@/platform/testDoor';
import { configureStore } from '@/store/configureStore';
import type { TrackingCounters } from '@/store/slices/app';
import { createHttpClient } from '@/utils/http';

import { FeedbackModal, isRatingDue } from './FeedbackModal';

const TITLE = 'Enjoying Quaymart App?';

const start = async (counters: Partial<TrackingCounters>) => {
  // This first store only supplies the default app state, which the counters under test are then
  // laid over.
  const { app } = configureStore({}, createHttpClient({ baseURL: 'http://localhost' })).getState();
  const tracking = { ...app.global.tracking, feedbackModalEnabled: true, ...counters };
  const store = configureStore(
    { app: { ...app, global: { tracking } } },
    createHttpClient({ baseURL: 'http://localhost' }),
  );
  await render(
    <Provider store={store}>
      <FeedbackModal />
      <PlatformHost />
    </Provider>,
  );
  // A function, so that each call reads the counters as they are after the latest press.
  return () => store.getState().app.global.tracking;
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
const responses = () =>
  testDoor
    .calls('firebase')
    .filter(({ args }) => args[0] === 'popup_response')
    .map(({ args }) => args[1]);

beforeEach(() => testDoor.reset());

// Eleven boats are no longer due, since the count must be met exactly. Three sessions count only
// together with at least one viewed boat or photo.
test.each([
  [{ viewBoat: 10 }, true],
  [{ viewBoat: 11, userSession: 2 }, false],
  [{ viewPhoto: 40 }, true],
  [{ userSession: 3, viewBoat: 1 }, true],
  [{ userSession: 3 }, false],
  [{ viewBoat: 10, feedbackModalEnabled: false }, false],
  [{ viewBoat: 10, neverAskAgain: true }, false],
])('with %p the question is due: %s', (counters, expected) => {
  const tracking = {
    viewBoat: 0,
    viewPhoto: 0,
    userSession: 0,
    timePaused: 0,
    isPaused: false,
    neverAskAgain: false,
    hasShownModal: false,
    feedbackModalEnabled: true,
    ...counters,
  };
  expect(isRatingDue(tracking)).toBe(expected);
});

test('who does not like the app may say why, and is left alone for a while', async () => {
  const tracking = await start({ viewBoat: 10 });
  await press('Not Really');
  // Saying no to the first question does not pause yet; that waits for the answer to the second.
  expect(tracking().isPaused).toBe(false);
  await press('Cancel');
  expect(responses()).toEqual([
    { type: 'rate_request', response: 'no' },
    { type: 'feedback_request', response: 'no' },
  ]);
  expect(tracking()).toMatchObject({ isPaused: true, neverAskAgain: false, viewBoat: 0 });
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('who has rated the app is never asked again; a store that does not open changes that', async () => {
  testDoor.fail('device.storeRating');
  const tracking = await start({ viewPhoto: 40 });
  await press('Yes, I love it!    ');
  await waitFor(() => expect(testDoor.calls('device.links')).toHaveLength(1));
  // Lets the steps that follow the link call finish before the counters are read.
  await act(async () => undefined);
  expect(tracking()).toMatchObject({ isPaused: true, neverAskAgain: false });

  testDoor.reset();
  // Removes the first run's dialogs, so that the button's text is found only once in the second.
  await screen.unmount();
  const next = await start({ viewPhoto: 40 });
  await press('Yes, I love it!    ');
  await waitFor(() => expect(next()).toMatchObject({ isPaused: false, neverAskAgain: true }));
  const [opened] = testDoor.calls('device.links.open');
  expect(opened?.args).toEqual([expect.stringMatching(/details\?id=com\.quaymart\.app$/)]);
});
