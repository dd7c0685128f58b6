/*
 * Drives the navigation callbacks as the root container would and checks what reaches the
 * analytics platform. The provider and the current route are plain variables that the connection
 * reads through getters, so a test changes them and then calls a handler. Spies on the platform
 * record the page views. Each tracker remembers the last visit, so the order of the calls within a
 * test decides what counts as new.
 */
import { renderHook } from '@testing-library/react-native';

import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';

import { loggers } from '../logging';
import { connectAnalytics, useNavigationTracking } from '.';

const send = jest.spyOn(analytics, 'logEvent');
const sendScreen = jest.spyOn(analytics, 'logScreenView');
/**
 * Only the parameters of each event, in the order they were sent.
 */
const views = () => send.mock.calls.map(([, params]) => params);

let provider: string | undefined;
let route: { name: string; params?: object } | undefined;

/**
 * Each call renders the hook anew, so a test starts with a tracker that has no previous visit.
 */
async function track() {
  const { result } = await renderHook(() => useNavigationTracking());
  const { handleOnReady, handleNavigationStateChange } = result.current;
  return {
    ready: handleOnReady,
    goTo: (name: string, params?: object) => {
      // The route must change first, because the handler is given nothing and asks the connection
      // for the current route.
      route = { name, params };
      handleNavigationStateChange();
    },
  };
}

beforeEach(() => {
  // Clears the recorded calls but leaves the spies in place, since they are set up once for the
  // whole module.
  jest.clearAllMocks();
  provider = undefined;
  route = undefined;
  // The getters read the variables at call time, so later assignments in a test take effect
  // without connecting again.
  connectAnalytics({ getProvider: () => provider, getCurrentRoute: () => route });
});

// No provider is set here, and that counts as logged in: only the guest provider gives 'false'.
test('the first page is reported with what the app is', async () => {
  const log = jest.spyOn(crashReports, 'log');
  route = { name: 'landing' };
  (await track()).ready();

  expect(send.mock.calls).toEqual([
    [
      'page_view',
      {
        page_location: 'landing',
        page_title: 'LandingScreen',
        page_path: 'LandingScreen',
        detailed_page_name: 'landing',
        portal: 'quaymart',
        site_type: 'app',
        platform: 'android',
        device_type: 'mobile',
        qm_is_logged_in: 'true',
        timestamp: expect.any(String),
      },
    ],
  ]);
  expect(sendScreen).toHaveBeenCalledWith({
    screen_name: 'LandingScreen',
    screen_class: 'LandingScreen',
  });
  expect(log).toHaveBeenCalledWith('Rendering LandingScreen Screen');
});

test('only a new page or new parameters are reported', async () => {
  const { goTo } = await track();
  goTo('HomeTab');
  goTo('singlelisting', { boatId: 1, from: ['home'] });
  // The array is a new object with equal content, so this passes only because parameters are
  // compared deeply.
  goTo('singlelisting', { boatId: 1, from: ['home'] });
  goTo('singlelisting', { boatId: 2, from: ['home'] });
  route = undefined;
  // An empty name is no visit. It is not reported, but it clears the remembered one, so the same
  // listing counts as new on the next line.
  goTo('');
  goTo('singlelisting', { boatId: 2, from: ['home'] });

  expect(views().map((view) => [view?.page_location, view?.boatId])).toEqual([
    ['home', undefined],
    ['singlelisting', 1],
    ['singlelisting', 2],
    ['singlelisting', 2],
  ]);
});

test('a sentence is one page of results, and so are filters that open and close', async () => {
  const { goTo } = await track();
  const asked = { nlpOrigin: 'search', nlpPending: true };
  const answered = { nlpOrigin: 'search', nlpPending: false, searchTerm: undefined };
  goTo('ResultsTab', { ...asked, searchTerm: 'sloop' });
  // The search term is gone and nlpPending is ignored, so this is still the page of 'sloop'. It
  // does become the remembered visit, now without a term.
  goTo('ResultsTab', answered);
  goTo('ResultsTab', { ...answered, openFilters: true });
  goTo('ResultsTab', { ...answered, openFilters: false });
  // 'ketch' is compared with the absent term of the last visit and therefore makes a new page.
  goTo('ResultsTab', { ...asked, searchTerm: 'ketch' });
  expect(views().map((view) => view?.searchTerm)).toEqual(['sloop', 'ketch']);
});

test('plain parameters go along, personal ones and records do not', async () => {
  const { goTo } = await track();
  // The route's own timestamp replaces the generated one, because route parameters are spread last
  // into the page view.
  goTo('message', {
    id: 'conv-1',
    unread: true,
    timestamp: 'own',
    email: 'bella@test.example',
    conversation: { name: 'Bella' },
    onClose: () => {},
  });
  const [view] = views();
  expect(view).toMatchObject({ id: 'conv-1', unread: true, timestamp: 'own' });
  expect(Object.keys(view ?? {})).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/email|conversation|onClose/)]),
  );
});

test('a guest is not logged in, until the provider changes', async () => {
  const { goTo } = await track();
  provider = 'guest';
  goTo('support');
  // The provider is asked at each report, so the same tracker sees the change.
  provider = 'Google';
  goTo('editListing');
  expect(views()).toEqual([
    expect.objectContaining({ page_title: 'ProfileScreen', qm_is_logged_in: 'false' }),
    expect.objectContaining({ detailed_page_name: 'fsbo', qm_is_logged_in: 'true' }),
  ]);
  // objectContaining cannot show that a key is missing, so this is checked separately.
  expect(views()[0]).not.toHaveProperty('detailed_page_name');
});

test('neither a failed page view nor an unknown route reaches the container', async () => {
  const logError = jest.spyOn(loggers.firebase, 'error').mockReturnValue();
  const { goTo } = await track();
  // Only the screen view fails; the page view beside it has already been sent and is the one call
  // counted at the end.
  sendScreen.mockRejectedValueOnce(new Error('offline'));
  goTo('landing');
  // The handler does not wait for the report, so the rejection needs a turn of the event loop to
  // reach the log.
  await new Promise(setImmediate);
  expect(logError.mock.calls).toEqual([
    ['Error logging event in withFirebaseAnalytics wrapper ~ error: Error: offline'],
  ]);

  // The unknown name throws before the visit is remembered, so 'landing' stays the previous page
  // and going there again reports nothing.
  goTo('nowhere');
  goTo('landing');
  expect(send).toHaveBeenCalledTimes(1);
});
