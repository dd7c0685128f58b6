/*
 * Checks which parameters the event functions hand to the platform and what becomes of a failed
 * call. The spies are made once for the file: `send` passes calls on unless a test makes it
 * reject, while crash reports and the firebase logger's errors are replaced. The failure cases
 * differ in outcome: rethrown, reported only, or ignored.
 */
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';

import { loggers } from '../logging';
import {
  generateAnalyticsTimestamp,
  getLoginMethodForAnalytics,
  logEvent,
  logImageSearchCloseModal,
  logImageSearchMediumSelection,
  logModalAction,
  logNavigationEvent,
  logSiteSearch,
  setUserProperty,
} from '.';

const send = jest.spyOn(analytics, 'logEvent');
const record = jest.spyOn(crashReports, 'recordError').mockResolvedValue();
const logError = jest.spyOn(loggers.firebase, 'error').mockReturnValue();

// Forgets the recorded calls but keeps the replaced implementations, which are set up only once.
beforeEach(() => jest.clearAllMocks());

// The default label is for an absent label only; the empty one in the second case must be sent as
// it is.
test.each([
  [{ type: 'click' }, { action_type: 'click', action_label: 'modal open' }],
  [
    { type: 'click', label: '', site_section: 'home' },
    { action_type: 'click', action_label: '', site_section: 'home' },
  ],
])('modal action %j', async (action, params) => {
  await logModalAction(action);
  expect(send).toHaveBeenCalledWith('modal_action', params);
});

test('image search names its place, its state and what was chosen', async () => {
  await logImageSearchMediumSelection({ page: 'home', section: 'home', label: 'take photo' });
  await logImageSearchCloseModal({ page: 'home', type: 'ai image preview' });
  // toStrictEqual also fails on a key that holds undefined, so this proves that a missing section
  // or subsection is left out.
  expect(send.mock.calls.map(([, params]) => params)).toStrictEqual([
    {
      action_type: 'ai image search selection',
      action_label: 'take photo',
      detailed_page_name: 'home',
      site_section: 'home',
    },
    {
      action_type: 'ai image preview',
      action_label: 'close modal',
      detailed_page_name: 'home',
    },
  ]);
});

test('a site search carries the time of sending', async () => {
  await logSiteSearch({ timestamp: 'old', source_page: 'Home' });
  // The 'old' stamp must give way to a new one, of which only the four-digit year and the blank
  // are checked.
  expect(send).toHaveBeenCalledWith('site_search', {
    source_page: 'Home',
    timestamp: expect.stringMatching(/^\d{4} /),
  });
});

// The Date constructor counts months from 0, so 0 is Jan and 11 is Dec; '0:0:5' shows that nothing
// is padded.
test.each([
  [new Date(2025, 0, 1, 0, 0, 5), '2025 Jan 1 0:0:5'],
  [new Date(2024, 11, 15, 19, 7, 33), '2024 Dec 15 19:7:33'],
])('time stamp of %s', (now, text) => {
  jest.useFakeTimers({ now });
  expect(generateAnalyticsTimestamp()).toBe(text);
  jest.useRealTimers();
});

// A provider without a sign-in method of its own, such as COGNITO, counts as email.
test.each([
  ['Google', 'google'],
  ['SignInWithApple', 'apple'],
  ['guest', 'guest'],
  ['COGNITO', 'email'],
  ['', 'email'],
])('provider %j signs in by %s', (provider, method) => {
  expect(getLoginMethodForAnalytics(provider)).toBe(method);
});

test('a failed event is reported and fails its caller', async () => {
  const failure = new Error('offline');
  // Used up by a single call, so later tests send normally again.
  send.mockRejectedValueOnce(failure);
  await expect(logEvent('share')).rejects.toBe(failure);
  expect(logError).toHaveBeenCalledWith('Error logging event "share"', failure);
  expect(record).toHaveBeenCalledWith(new Error('Error logging event with error: offline'));
});

test('a failed user property is reported only', async () => {
  jest.spyOn(analytics, 'setUserProperty').mockRejectedValueOnce(new Error('offline'));
  // Awaited without a catch, so a rejection would fail the test.
  await setUserProperty('login_type', 'Google');
  expect(record).toHaveBeenCalledWith(new Error('Error setting user property with error: offline'));
});

test('a failed navigation event passes in silence', async () => {
  send.mockRejectedValueOnce(new Error('offline'));
  // The result is undefined and no promise: the caller has nothing to wait for or to catch.
  expect(logNavigationEvent('messages', '/more')).toBeUndefined();
  expect(send).toHaveBeenCalledWith('navigation_event', {
    navigation_menu: 'bottom_menu',
    navigation_item: 'messages',
    navigation_location: '/more',
  });
  // Gives the rejection a turn to reach its handler before the check that nothing was recorded.
  await Promise.resolve();
  expect(record).not.toHaveBeenCalled();
});
