/** @jest-environment ./jest/sandboxEnvironment.js */
import { waitFor } from '@testing-library/react-native';

import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';

import {
  clearSessionAttribution,
  endVisit,
  processAttribution,
  syncAttributionWithFirebase,
} from './AttributionManager';

const SITE = 'https://www.quaymart.example/boat/sample-1002/';

const calls = (operation: string) =>
  testDoor.calls(`firebase.${operation}`).map(({ args }) => args);
const events = () => calls('logEvent').map(([, params]) => params);
/**
 * The value set last, since each sync sets the properties again.
 */
const property = (name: string) =>
  calls('setUserProperty')
    .filter(([key]) => key === `${name}_attribution`)
    .at(-1)?.[1];
/**
 * Freezes the clock. A second call starts from the frozen time, so the steps add up: 1500 and then
 * 2500 make 4000 ms.
 */
const later = (ms: number) => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);

beforeEach(async () => {
  jest.restoreAllMocks();
  // The manager's state outlives a test. Ending the visit makes the next link start a new one,
  // even if it is the same link.
  endVisit();
  // The first campaign is never overwritten, so one left in storage would decide the acquisition
  // value of every later test.
  await keyValueStore.removeItem(`${STORAGE_KEY_PREFIX}acquisition_attribution`);
  testDoor.reset();
});

test('the first campaign stays for good, each visit has its own', async () => {
  await processAttribution(`${SITE}?utm_source=mail&utm_campaign=a-very-long-spring-campaign`);
  await processAttribution(`${SITE}?utm_source=ads&gclid=7`);
  // The marks take 9 characters and the campaign 27, which makes exactly 36, the longest value
  // that is kept whole.
  expect(property('acquisition')).toBe('s:mail|c:a-very-long-spring-campaign'.slice(0, 36));
  expect(property('session')).toBe('s:ads');
  // The click identifier is missing from the user property, which holds campaign names only, but
  // goes along with every event as a default parameter.
  expect(calls('setDefaultEventParameters').at(-1)).toEqual([{ utm_source: 'ads', gclid: '7' }]);
  expect(events().at(-1)).toEqual({
    utm_source: 'ads',
    gclid: '7',
    attribution_source: 'url',
    link_protocol: 'https',
    link_host: 'www.quaymart.example',
    link_path: '/boat/sample-1002/',
  });
});

test('a link that arrives by several roads counts once, and again on the next visit', async () => {
  const link = `${SITE}?utm_source=mail`;
  await processAttribution(link);
  // Parsing lowercases the host, so this is the same link. The record names no campaign either, so
  // nothing more is reported.
  await processAttribution(link.replace('www', 'WWW'), { '+non_branch_link': link });
  expect(events()).toHaveLength(1);
  endVisit();
  await processAttribution(link);
  expect(events()).toHaveLength(2);
});

test('coming back ends the campaign of the visit, but not of the link that just came', async () => {
  await processAttribution(`${SITE}?utm_source=mail`);
  // 1500 ms is within the 2000 ms of grace for a link, so the campaign stays.
  later(1500);
  clearSessionAttribution();
  await syncAttributionWithFirebase();
  expect(property('session')).toBe('s:mail');
  // Now 4000 ms after the link. Keeping the session did not renew the grace, so this time it is
  // cleared.
  later(2500);
  clearSessionAttribution();
  await syncAttributionWithFirebase();
  expect(property('session')).toBeNull();
});

test('what the link says goes before what the link service knows', async () => {
  await processAttribution(`${SITE}?utm_campaign=own`, {
    '~campaign': 'theirs',
    '~channel': 'sms',
  });
  // The link was already reported once by itself; this is the second event, where the link's
  // campaign wins and the service's channel fills the missing source.
  expect(events().at(-1)).toMatchObject({
    utm_campaign: 'own',
    utm_source: 'sms',
    attribution_source: 'branch_params',
  });
});

test.each(['campaign', 'no-head'])('a redirect names its campaign later: %s', async (page) => {
  await processAttribution(`${process.env.SANDBOX_URL}/r/${page}`);
  // Processing returns without waiting for the redirect, and a link without a campaign reports
  // nothing until the answer is there.
  expect(events()).toEqual([]);
  await waitFor(() =>
    expect(events()).toEqual([
      expect.objectContaining({
        utm_campaign: 'spring',
        attribution_source: 'url_redirect_final',
        redirect_resolved: 'true',
        link_path: '/boat/sample-1002/',
      }),
    ]),
  );
});

test('a redirect that answers after the app was left still names the first campaign', async () => {
  let answer = (_response: Response) => {};
  // The promise hands over its resolver at once, so the test decides when the redirect answers.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // The click identifier must not be stored while the redirect is open: it would take the place of
  // the first campaign, and 'ads' would be skipped.
  await processAttribution('https://short.example/a?gclid=7');
  // Leaving only marks the visit as ended. The link and the empty session stay as they were, so
  // the late answer is still accepted.
  endVisit();
  answer({ status: 200, url: `${SITE}?utm_source=ads` } as Response);
  await waitFor(() => expect(events()).toHaveLength(1));
  expect(property('acquisition')).toBe('s:ads');
});

test('a redirect that answers after a newer link changes nothing', async () => {
  let answer = (_response: Response) => {};
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await processAttribution('https://short.example/a');
  await processAttribution(`${SITE}?utm_source=new`);
  // The answer belongs to a link that is no longer the visit's, so it is dropped.
  answer({ status: 200, url: `${SITE}?utm_source=old` } as Response);
  // There is no event to wait for, so a short real delay gives a wrong one time to appear.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(property('session')).toBe('s:new');
  expect(events()).toHaveLength(1);
});
