/*
 * Runs ConsentProvider and useConsent together on the platform's test door, which sets the
 * regulation, emits changes and records the calls made to the consent service. The tests check
 * both the flags that components see and the calls that led to them.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getOverlays } from '@/platform/host/overlays';
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';

import { ConsentProvider, useConsent } from './ConsentProvider';

const start = () => renderHook(useConsent, { wrapper: ConsentProvider });
const asked = () => testDoor.calls('didomi').map(({ op }) => op);

// The stored choice is removed as well, or a refusal saved by one test could decide the next.
beforeEach(async () => {
  testDoor.reset();
  await keyValueStore.removeItem('consentStatus');
});

test('two presses open one dialog', async () => {
  const { result } = await start();
  // Both calls are made before either is awaited, so the second comes while the first is still
  // under way.
  await Promise.all([result.current.showPreferences(), result.current.showPreferences()]);
  expect(getOverlays()).toHaveLength(1);
});

test.each([
  ['none', true, 'agreeToAll', true],
  ['gdpr', true, 'setUpInterface', false],
  ['gdpr', false, undefined, false],
])('under "%s", to be asked: %s, the app calls %s', async (regulation, collect, call, granted) => {
  testDoor.set('consent', { regulation, collect });
  const { result } = await start();
  // False is also the starting value, so waiting for the flag alone could succeed before the
  // service was asked at all.
  await waitFor(() => expect(asked()).toContain('getUserStatus'));
  await waitFor(() => expect(result.current.isMarketingConsentGranted).toBe(granted));
  const answers = asked().filter((op) => ['agreeToAll', 'setUpInterface'].includes(op));
  // Compares the whole list, so a repeated call fails as well as a wrong one.
  expect(answers).toEqual(call ? [call] : []);
});

test('what was refused stays refused at the next start', async () => {
  const refused = { analytics: { enabled: false } };
  await keyValueStore.setItem('consentStatus', JSON.stringify(refused));
  await start();
  // Waits for the status readings first; checked too early, the absence of agreeToAll would prove
  // nothing.
  await waitFor(() => expect(asked().filter((op) => op === 'getUserStatus')).toHaveLength(4));
  expect(asked()).not.toContain('agreeToAll');
});

test('a changed choice is followed; an unknown purpose is not granted', async () => {
  testDoor.set('consent', { regulation: 'gdpr' });
  const { result } = await start();
  // The provider subscribes before it reads the flags, so once these readings are seen its
  // listener is in place for the event.
  await waitFor(() => expect(asked().filter((op) => op === 'getUserStatus')).toHaveLength(4));
  await act(() => testDoor.emit('consentChanged', { purposes: { analytics: { enabled: true } } }));
  await waitFor(() =>
    expect(result.current).toMatchObject({
      isAnalyticsConsentGranted: true,
      isFunctionalConsentGranted: false,
    }),
  );
});
