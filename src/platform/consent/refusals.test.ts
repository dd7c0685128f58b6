/*
 * Checks which reports reach the recorded services under different consent choices. The cases
 * store choices through a test event, send reports for several services and compare the names of
 * the recorded operations. Refusals live in module state, so they carry over from one test to the
 * next.
 */
import { adEvents } from '@/platform/adEvents';
import { analytics } from '@/platform/analytics';
import { consent } from '@/platform/consent';
import { crashReports } from '@/platform/crashReports';
import { linkAttribution } from '@/platform/linkAttribution';
import { marketing } from '@/platform/marketing';
import { performance } from '@/platform/performance';
import { testDoor } from '@/platform/testDoor';

/**
 * A timer callback runs after the queued promise callbacks, which gives the chain from the saved
 * status to the stored refusals time to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

const choose = async (isAnalyticsOn: boolean, isMarketingOn: boolean) => {
  testDoor.emit('consentChanged', {
    purposes: { analytics: { enabled: isAnalyticsOn }, marketing: { enabled: isMarketingOn } },
  });
  await settle();
  testDoor.clear();
};

const reported = async () => {
  await crashReports.recordError(new Error('a fault'));
  await analytics.logEvent('view_item');
  const trace = await performance.startTrace('results');
  await trace.stop();
  await marketing.trackEvent('saveBoat', {});
  await adEvents.logEvent('AddedToCart', {});
  await linkAttribution.logStandardEvent('SHARE');
  // Ordered by service, not by time, so the expected lists must name the firebase operations
  // first.
  return ['firebase', 'iterable', 'facebook', 'branch'].flatMap((service) =>
    testDoor.calls(service).map(({ op }) => op),
  );
};

const ALWAYS = ['recordError'];
const ANALYTICS = ['logEvent', 'startTrace', 'trace.stop'];
const MARKETING = ['trackEvent', 'logEvent', 'logStandardEvent'];

// Has to come first: once a start has ended, `untilAsked` returns undefined and nothing waits for
// the notice.
test('who has to be asked is asked before the first event for marketing', async () => {
  let now = 0;
  // Each reading is one higher than the last, so calls within the same millisecond still differ.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => ++now);
  testDoor.set('consent', { regulation: 'gdpr', collect: true });
  await marketing.trackEvent('sessionStart', {});
  clock.mockRestore();

  const [asked] = testDoor.calls('didomi.setUpInterface');
  const [sent] = testDoor.calls('iterable.trackEvent');
  expect(asked!.time).toBeLessThan(sent!.time);
});

test.each([
  ['both refused', false, false, [...ALWAYS]],
  ['analytics allowed again', true, false, [...ALWAYS, ...ANALYTICS]],
  ['marketing alone allowed', false, true, [...ALWAYS, ...MARKETING]],
  ['both allowed again', true, true, [...ALWAYS, ...ANALYTICS, ...MARKETING]],
])('%s: no other reports leave the device', async (_name, isAnalyticsOn, isMarketingOn, sent) => {
  await choose(isAnalyticsOn, isMarketingOn);
  expect(await reported()).toEqual(sent);
});

test('a change that the service reports while it starts lifts no refusal', async () => {
  await choose(false, false);
  // `start()` goes first, so `running` is already set when the change is emitted.
  await Promise.all([consent.start(), choose(true, true)]);
  expect(await reported()).toEqual(ALWAYS);
});
