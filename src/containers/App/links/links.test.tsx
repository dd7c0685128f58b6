/*
 * Sends links through handleOpenUrl, followPendingLink and useLinks and checks where they end.
 * Nothing really navigates: resetRoot is mocked and its last argument is read back as the
 * destination, while the store shows waiting links and testDoor records the platform calls. The
 * tests share one store, one navigation mock and the isInside switch, which beforeEach puts back.
 * The last followed link that followLink remembers is not put back, so a test that opens the very
 * link followed just before it, within a second, would see it skipped as a repeat.
 */
import { renderHook } from '@testing-library/react-native';

import { navigationRef } from '@/navigation';
import { clipboard } from '@/platform/clipboard';
import { keyValueStore } from '@/platform/keyValueStore';
import { setting } from '@/platform/settings';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { promptGuestSignup } from '@/store/slices/app/actions';
import { logoutUserSuccess, setPendingDeepLink } from '@/store/slices/auth';

import { followPendingLink, handleOpenUrl } from './followLink';
import { linkTypeFromUrl, parseLink } from './linkType';
import { useLinks } from './useLinks';

const SITE = 'https://www.quaymart.example';
/**
 * The number at the end is the listing's id: this link leads to ['singlelisting', '1002'].
 */
const BOAT = `${SITE}/boat/sample-1002/`;

/**
 * Read anew at each getRootState call, so a test can change it midway; false stands for being
 * signed out.
 */
let isInside = true;
const resetRoot = jest.spyOn(navigationRef, 'resetRoot').mockReturnValue();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
jest
  .spyOn(navigationRef, 'getRootState')
  .mockImplementation(() => ({ routes: [{ name: isInside ? 'mainTabs' : 'landing' }] }) as never);
jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));

/** The page a link has led to, with what it was given. */
const destination = () => {
  // Works only after a navigation: without a recorded call there is nothing to destructure and
  // this throws.
  const { routes } = resetRoot.mock.lastCall?.[0] as { routes: { name: string }[] };
  const { name, state, params } = routes.at(-1) as {
    name: string;
    params?: object;
    state?: { routes: [{ name: string; params?: object }] };
  };
  const tab = state?.routes[0];
  const { state: inside } = (tab?.params ?? {}) as { state?: { routes: { name: string }[] } };
  // Takes the innermost route of the tab, else the tab's params, else those of the root route. A
  // tab holding the route { name: 'profile', params: { section: 'saved' } } gives ['ProfileTab',
  // 'profile', { section: 'saved' }].
  const place = inside?.routes.at(-1) ?? tab?.params ?? params ?? {};
  return [tab?.name ?? name, ...Object.values(place)];
};
const pending = () => store.getState().auth.pendingDeepLinkUrl;
/**
 * Gives work that a test cannot await time to finish. It needs real timers; under fake ones it
 * would hang.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

beforeEach(() => {
  isInside = true;
  // Forgets the recorded calls but keeps the mocked return value, which mockReset would drop.
  resetRoot.mockClear();
  testDoor.reset();
  store.dispatch({ type: 'CLEAR_PENDING_DEEP_LINK' });
});

// The protocol counts before the host, so the marketing host over http is still undefined. The
// last row only begins with that host and must stay an ordinary web link.
test.each([
  ['quaymart://results?make=x', 'deep_link'],
  ['http://www.quaymart.example/boats/', 'undefined'],
  ['http://links.quaymart.example/a', 'undefined'],
  ['https://LINKS.quaymart.example/a', 'iterable_link'],
  ['https://go.quaymart.example/a', 'dynamic_link'],
  ['https://links.quaymart.example.evil.example/a', 'universal_link'],
])('%s is of the kind "%s"', (url, type) => {
  expect(linkTypeFromUrl(parseLink(url))).toBe(type);
});

// Each row gives a link and what destination() must return. A listing without a usable id ends on
// home, while a saved search with an unusable id still opens the saved section. The constructor
// rows use a name that plain objects inherit, which must not pass for a known page.
test.each([
  ['quaymart://singlelisting/4415', ['singlelisting', '4415']],
  ['quaymart://results/singlelisting/4415?x=1', ['singlelisting', '4415']],
  ['quaymart://singlelisting/..', ['HomeTab']],
  ['quaymart://singlelisting?x=1', ['HomeTab']],
  ['quaymart://singlelisting/44%2F15', ['HomeTab']],
  ['quaymart://saved-searches', ['ProfileTab', 'profile', { section: 'saved' }]],
  ['quaymart://saved-searches/7', ['ProfileTab', 'savedSearchResults', { savedsearchid: '7' }]],
  ['quaymart://saved-searches/7%2F8', ['ProfileTab', 'profile', { section: 'saved' }]],
  ['quaymart://messages', ['ProfileTab', 'profile', { section: 'inbox' }]],
  ['quaymart://my-account', ['ProfileTab', 'more']],
  ['quaymart://constructor', ['HomeTab']],
  [`${SITE}/boat/some-listing-123`, ['singlelisting', '123']],
  [`${SITE}/a/boat/some-listing-123/`, ['singlelisting', '123']],
  [`${SITE}/boat/some-listing/`, ['HomeTab']],
  [`${SITE}/myboats/boatsForSale`, ['ProfileTab', 'profile', { section: 'sell' }]],
  [`${SITE}/myboats/`, ['ProfileTab', 'more']],
  [`${SITE}/constructor/`, ['HomeTab']],
  // Only our own web site's loan pages open in the in-app browser.
  ['https://loans.example/boat-loans/apply/', ['HomeTab']],
])('%s leads to its page', async (url, page) => {
  await handleOpenUrl({ url });
  expect(destination()).toEqual(page);
});

// The make 100%2525 is decoded once, to 100%25; a second decoding would leave 100%. A class takes
// the type before it as a prefix, so type-power with cruiser,center gives power-cruiser and
// power-center. The sort=x of the first row must not replace the default order.
test.each([
  [
    'quaymart://results?make=Sea%20Ray&model=Sundancer%20320&sort=x&zip=34994',
    { multiFacetedMakeModel: '["sea-ray",["sundancer-320"]]', zip: '34994' },
  ],
  [
    `${SITE}/boats/type-power/class-cruiser,center/`,
    { multiFacetedBoatTypeClass: '["power",["power-cruiser","power-center"]]' },
  ],
  [`${SITE}/boats/class-sail/`, { multiFacetedBoatTypeClass: '["sail"]' }],
  ['quaymart://results?make=100%2525', { multiFacetedMakeModel: '["100%25"]' }],
  [
    `${SITE}/a/boats/make-sea-ray/class-power-cruiser/price-10000-50000/HullType-deep-v/`,
    {
      multiFacetedMakeModel: '["sea-ray"]',
      multiFacetedBoatTypeClass: '["power",["power-cruiser"]]',
      priceMin: '10000',
      priceMax: '50000',
      hullShape: 'Deep V',
    },
  ],
])('%s opens its search', async (url, search) => {
  await handleOpenUrl({ url });
  expect(destination()).toEqual(['ResultsTab']);
  expect(store.getState().search.queryParams).toMatchObject({
    sort: 'recommended-desc',
    ...search,
  });
});

// The rows share one store, so the last one also shows that the CA of the row before it does not
// linger.
test.each([
  [`${SITE}/boats/condition-new/`, 'US'],
  [`${SITE}/boats/country-CA/`, 'CA'],
  ['quaymart://results?make=scout', undefined],
])('the search of %s has the country %s', async (url, country) => {
  await handleOpenUrl({ url });
  expect(store.getState().search.queryParams.country).toBe(country);
});

test('a link ends the question whether a guest wants to sign up', async () => {
  store.dispatch(promptGuestSignup(true));
  // This link leads to no screen, so the question must stay open; the next one does and closes it.
  await handleOpenUrl({ url: 'quaymart://open' });
  expect(store.getState().app.promptSignUp).toBe(true);
  await handleOpenUrl({ url: 'quaymart://messages' });
  expect(store.getState().app.promptSignUp).toBe(false);
});

test('a link that comes twice within a second navigates once', async () => {
  // The first call notes its link before it starts to wait for attribution, so the second is
  // already recognised as a repeat although nothing has navigated yet.
  await Promise.all([handleOpenUrl({ url: BOAT }), handleOpenUrl({ url: BOAT })]);
  expect(resetRoot).toHaveBeenCalledTimes(1);
  // 1500 ms is beyond the 1000 ms in which a repeat is ignored, so the same link counts as new.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1500);
  await handleOpenUrl({ url: BOAT });
  clock.mockRestore();
  expect(resetRoot).toHaveBeenCalledTimes(2);
});

test('a link waits no longer than a second for its attribution', async () => {
  jest.useFakeTimers();
  // Storage that never answers holds up the attribution, so only the time limit can let the link
  // through. The spy's name hides the imported store within this test.
  const store = jest.spyOn(keyValueStore, 'getItem').mockReturnValue(new Promise(() => {}));
  // Not awaited, since the promise cannot settle until the fake clock is moved below: nothing at
  // 900 ms, the screen at 1000.
  void handleOpenUrl({ url: 'quaymart://selling' });
  await jest.advanceTimersByTimeAsync(900);
  expect(resetRoot).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(destination()).toEqual(['SellTab']);
  store.mockRestore();
  jest.useRealTimers();
});

test('a marketing link that the service hands back is not given to it again', () => {
  const url = 'https://links.quaymart.example/a/1';
  const asked = () => testDoor.calls('iterable.openTrackedLink').length;
  handleOpenUrl({ url });
  // The answer returns before it is noted as followed, so the last call is measured against the
  // first one, 1500 ms back, and reaches the service as the second request.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1500);
  handleOpenUrl({ url, isAnswer: true });
  expect(asked()).toBe(1);
  handleOpenUrl({ url });
  clock.mockRestore();
  expect(asked()).toBe(2);
});

test('signed out, a link to a screen waits, through the end of an expired session too', async () => {
  isInside = false;
  // The link is stored before handleOpenUrl first waits, so the logout below already finds it and
  // must leave it in place.
  handleOpenUrl({ url: BOAT });
  expect(resetRoot).not.toHaveBeenCalled();
  store.dispatch(logoutUserSuccess());
  await followPendingLink();
  expect(destination()).toEqual(['singlelisting', '1002']);
  expect(pending()).toBeNull();
});

test.each([
  ['a link that only opens the app', () => handleOpenUrl({ url: 'quaymart://open' })],
  ['a waiting text that is no link', () => store.dispatch(setPendingDeepLink('no link'))],
])('%s ends on home after the sign-in', (_name, arrive) => {
  isInside = false;
  arrive();
  expect(resetRoot).not.toHaveBeenCalled();
  // Both cases reach goHome without waiting for anything, so the destination can be read at once.
  followPendingLink();
  expect(destination()).toEqual(['HomeTab']);
});

test('a loan page opens at once, and once', async () => {
  isInside = false;
  // The host comes from the settings because loan pages on other hosts are treated as ordinary
  // links.
  const { host } = new URL(setting('WEB_SITE_BASE_URL'));
  handleOpenUrl({ url: `https://${host}/boat-loans/apply/` });
  await settle();
  expect(testDoor.calls('device.inAppBrowser.openAuthSession')).toHaveLength(1);
  // A loan page is no screen, so it must not be kept for the sign-in and opened a second time.
  expect(pending()).toBeNull();
});

test('the code of a sign-in goes nowhere', async () => {
  // The same link comes in by three ways: at launch, from the link service and as a link event.
  testDoor.set('launchLink', 'quaymart://oauth_login?code=secret');
  await renderHook(useLinks);
  const uri = 'quaymart://oauth_login?code=secret';
  const params = { '+non_branch_link': uri };
  testDoor.emit('branchOpen', { uri, params });
  testDoor.emit('link', { url: uri });
  await settle();
  const sent = ['firebase', 'branch', 'iterable', 'device.keyValueStore'].flatMap(testDoor.calls);
  // Without any recorded call the check for the code below would pass while proving nothing.
  expect(sent).not.toHaveLength(0);
  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(resetRoot).not.toHaveBeenCalled();
});

test.each([
  ["the link service's link", 'https://go.quaymart.example/x', ''],
  ['another link', BOAT, BOAT],
  ["the user's text", 'Slip 14, gate code 2210', 'Slip 14, gate code 2210'],
])('a link that opens the app, with %s in the clipboard', async (_, copied, left) => {
  // The clipboard is only looked at outside the app's screens, so inside them the first row would
  // fail.
  isInside = false;
  await clipboard.setText(copied);
  await renderHook(useLinks);
  const uri = 'https://go.quaymart.example/x';
  testDoor.emit('branchOpen', { uri, params: { $canonical_url: BOAT } });
  await settle();
  expect(await clipboard.getText()).toBe(left);
});

test("a short link leads to its target, with the link service's campaign", async () => {
  isInside = false;
  await renderHook(useLinks);
  testDoor.emit('branchOpen', {
    uri: 'https://go.quaymart.example/x',
    params: { '+clicked_branch_link': true, $canonical_url: BOAT, '~campaign': 'spring' },
  });
  await settle();
  // The target is stored rather than the short link, because only the target is passed on to
  // handleOpenUrl.
  expect(pending()).toBe(BOAT);
  expect(testDoor.calls('firebase.logEvent').at(-1)?.args).toEqual([
    'utm_attribution',
    expect.objectContaining({ utm_campaign: 'spring' }),
  ]);
});
