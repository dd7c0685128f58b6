/*
 * Checks the engagement event that the hook sends when a screen's name changes or the screen
 * unmounts. Fake timers also control Date.now, so the durations are exact.
 */
import { renderHook } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { connectAnalytics } from './connection';
import { useScreenEngagementTracking } from './useScreenEngagementTracking';

const sent = () => testDoor.calls('firebase.logEvent').map(({ args }) => args);

beforeEach(() => {
  testDoor.reset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('each name of a screen is reported with its own time and what is known at its end', async () => {
  let provider = 'guest';
  connectAnalytics({ getProvider: () => provider, getCurrentRoute: () => undefined });
  const screen = await renderHook(
    ({ name, extra }: { name: string; extra?: object }) =>
      useScreenEngagementTracking(name, { ...extra }),
    { initialProps: { name: 'message' } },
  );
  jest.advanceTimersByTime(5000);
  // The name is the same, so the effect does not start again: nothing is sent and the 5000 ms keep
  // counting.
  await screen.rerender({ name: 'message', extra: { conversation_id: '7' } });
  expect(sent()).toEqual([]);

  // The new name ends 'message'. Its event takes the parameters of this latest render, so it has
  // platform 'web' and no conversation_id.
  await screen.rerender({ name: 'fsbo', extra: { platform: 'web' } });
  // Changed after the first event went out, so only the second one says 'true'.
  provider = 'COGNITO';
  jest.advanceTimersByTime(300);
  await screen.unmount();
  const common = { device_type: 'mobile', platform: 'web' };
  expect(sent()).toEqual([
    [
      'user_interaction',
      {
        ...common,
        engagement_time_msec: 5000,
        detailed_page_name: 'message',
        qm_is_logged_in: 'false',
      },
    ],
    [
      'user_interaction',
      {
        ...common,
        engagement_time_msec: 300,
        detailed_page_name: 'fsbo',
        qm_is_logged_in: 'true',
      },
    ],
  ]);
});
