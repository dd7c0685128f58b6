import type { NavigationState, PartialState } from '@react-navigation/native';

import { MY_BOATS_TABS } from '@/constants/texts';
import {
  createTabNavigationState,
  myBoatsParams,
  resetNavigationState,
  SCREENS,
  TAB_NAMES,
} from '@/navigation';
import { setting } from '@/platform/settings';
import { store } from '@/store';
import { promptGuestSignup } from '@/store/slices/app/actions';
import { beginWebSearch } from '@/store/slices/search';
import { openFinancingWebview } from '@/utils/financing';
import { readResultsLink, readWebSearch } from '@/utils/search/linkSearch';
import type { SearchQueryParams } from '@/utils/search/searchFields';
import { pathnameCleanup } from '@/utils/search/webSearchPath';

type Routes = PartialState<NavigationState>['routes'];

const HOME: Routes = [createTabNavigationState(TAB_NAMES.HOME)];

const open = (routes = HOME): void => {
  // Following a link closes the sign-up prompt, if a guest has it open.
  store.dispatch(promptGuestSignup(false));
  resetNavigationState({ routes });
};

export const goHome = (): void => open();

/** Accepts numeric ids only, because the id becomes part of a request's URL. */
const boat = (boatId = ''): Routes =>
  /^\d+$/.test(boatId) ? [...HOME, { name: SCREENS.SINGLE_LISTING, params: { boatId } }] : HOME;

const myBoats = (...place: Parameters<typeof myBoatsParams>): Routes => [
  createTabNavigationState(TAB_NAMES.PROFILE, myBoatsParams(...place)),
];

/** The saved searches, or the results of one of them if the path holds its id (as in a push). */
const savedSearches = ({ pathname }: URL): Routes => {
  const savedsearchid = /^\/([\w-]+)$/.exec(pathname)?.[1];
  return myBoats(
    MY_BOATS_TABS.Saved,
    savedsearchid ? { name: SCREENS.SAVED_SEARCH_RESULTS, params: { savedsearchid } } : undefined,
  );
};

const account = (): Routes => [
  createTabNavigationState(TAB_NAMES.PROFILE, { screen: SCREENS.MORE }),
];

const results = (search: SearchQueryParams): Routes => {
  store.dispatch(beginWebSearch(search));
  return [createTabNavigationState(TAB_NAMES.RESULTS)];
};

type Destination = (link: URL) => Routes;

const boatOfPath: Destination = ({ pathname }) => boat(pathname.split('/').pop());

/**
 * By what the link's host and path begin with; the first row that fits decides. Most pushes bring
 * such a link; what others bring is read in `utils/marketing/pushes.ts`.
 */
const APP_PAGES: [start: string, Destination][] = [
  ['results/singlelisting', boatOfPath],
  ['singlelisting', boatOfPath],
  ['results', (link) => results(readResultsLink(link))],
  ['messages', () => myBoats(MY_BOATS_TABS.Inbox)],
  ['saved-boats', () => myBoats(MY_BOATS_TABS.Liked)],
  ['saved-searches', savedSearches],
  ['selling', () => [createTabNavigationState(TAB_NAMES.SELL)]],
  ['my-account', account],
  ['theme-test', () => [...HOME, { name: SCREENS.THEME_TEST }]],
];

/** The link service starts the app with such a link, and reports the real target separately. */
export const onlyOpensApp = (link: URL): boolean => link.host === 'open';

/** Opens the page that a link of the app's own scheme names. */
export const handleDeepLink = (link: URL): void => {
  if (onlyOpensApp(link)) return;
  const page = link.host + link.pathname;
  const destination = APP_PAGES.find(([start]) => page.startsWith(start))?.[1];
  open(destination?.(link));
};

const MY_BOATS_SECTIONS = Object.entries({
  savedBoats: MY_BOATS_TABS.Liked,
  savedSearches: MY_BOATS_TABS.Saved,
  boatsForSale: MY_BOATS_TABS.Sell,
});

/** Where the web site searches when its address names no country. */
const WEB_SITE_COUNTRY = 'US';

/** By the first segment of the web site's path. */
const WEB_PAGES: Partial<Record<string, Destination>> = {
  boats: (link) => {
    const search = readWebSearch(link);
    return search ? results({ country: WEB_SITE_COUNTRY, ...search }) : HOME;
  },
  boat: ({ pathname }) => boat(/-(\d+)\/?$/.exec(pathname)?.[1]),
  messages: () => myBoats(MY_BOATS_TABS.Inbox),
  myboats: ({ pathname }) => {
    const section = MY_BOATS_SECTIONS.find(([name]) => pathname.includes(name))?.[1];
    return section ? myBoats(section) : account();
  },
};

const firstSegment = (link: URL): string => pathnameCleanup(link).split('/')[1] ?? '';

/** Loan pages exist only on our web site; other sites' pages must not open in the in-app browser. */
export const isLoanLink = (link: URL): boolean =>
  link.host === new URL(setting('WEB_SITE_BASE_URL')).host && firstSegment(link) === 'boat-loans';

/** Opens what the app has for a page of the web site; for any other page it opens Home. */
export const handleUniversalLink = (link: URL): void => {
  if (isLoanLink(link)) {
    void openFinancingWebview(link.href);
    return;
  }
  const segment = firstSegment(link);
  const destination = Object.hasOwn(WEB_PAGES, segment) ? WEB_PAGES[segment] : undefined;
  open(destination?.(link));
};
