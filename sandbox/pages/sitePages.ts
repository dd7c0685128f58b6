/*
 * Stands in for the web site's pages that the app opens. Most are a title with a sentence on what
 * production shows there; the sell page and the boat pages have content of their own, and fonts
 * come from an installed package. Everything but the fonts goes through `htmlPage`, which escapes
 * titles but not content.
 */
import { priceText } from '../catalogue/card.ts';
import type { Boat } from '../catalogue/types.ts';
import { failure } from '../http/answers.ts';
import { createStaticFiles } from '../http/staticFiles.ts';
import type { Route } from '../http/types.ts';
import { escapeHtml, htmlPage } from './html.ts';

/** What stands at each address in production. */
const PAGES = [
  { path: '/terms', title: 'Terms of use', holds: 'the terms that every user agrees to' },
  { path: '/privacy', title: 'Privacy policy', holds: 'what Quaymart keeps about its users' },
  {
    path: '/help/location',
    title: 'How to share your location',
    holds: 'how to switch the location on, for each kind of phone',
  },
  {
    path: '/store/apps/details',
    title: 'Quaymart in the store',
    holds: 'the page of the store from which the app is installed',
  },
  {
    path: '/myboats/tab/boatsForSale',
    title: 'My boats for sale',
    holds: 'the listings of whoever is signed in',
  },
  { path: '/boats/*', title: 'Boats', holds: 'the results of a search' },
  { path: '/boats-for-sale/*', title: 'Boats for sale', holds: 'the results of a search' },
  {
    path: '/boat-loans/apply',
    title: 'Apply for a boat loan',
    holds: "the lender's form, with a first answer in minutes",
  },
];

/** The app cannot inject scripts into a frame, so it posts them as messages for this to run. */
const RUN_MESSAGES = `<script>
addEventListener('message', function (event) {
  if (!/^https?:\\/\\/(localhost|127\\.0\\.0\\.1)(:\\d+)?$/.test(event.origin)) return;
  if (!event.data || typeof event.data.run !== 'string') return;
  (0, eval)(event.data.run);
  parent.postMessage({ query: location.search }, event.origin);
});
</script>`;

/**
 * `holds` is inserted unescaped, which suits the fixed texts of this module; text from elsewhere
 * would need `escapeHtml`.
 */
const inProduction = (holds: string) =>
  `<p>This is the sample backend. In production this page shows ${holds}.</p>`;

/**
 * The only page that includes the message script. After running a message the script posts the
 * page's query string back to the parent frame.
 */
const SELL_CONTENT =
  '<p>Photos, a price, a few words: buyers near you see your boat the same day.</p>' +
  inProduction("the web site's form for a new listing") +
  '<a class="button" href="mailto:support@quaymart.example">Write to us</a>' +
  `<a class="button plain" href="tel:+15550100100">Call us</a>${RUN_MESSAGES}`;

/**
 * The price is escaped here because it becomes part of the content, whereas the title is left to
 * `htmlPage`. The first photo may be missing, and then the page has no picture.
 */
const boatPage = (boat: Boat) =>
  htmlPage(
    `${boat.year} ${boat.make} ${boat.model}`,
    `<p class="price">${escapeHtml(priceText(boat))}</p>` +
      inProduction('the whole listing to those who have no app'),
    boat.photos[0],
  );

/** The web site, as far as the app leads there. `boat` looks a listing up. */
export function createSitePageRoutes(boat: (id: number) => Boat | undefined): Route[] {
  const font = createStaticFiles('node_modules/@expo-google-fonts/roboto');
  return [
    ...PAGES.map(({ path, title, holds }): Route => ({
      method: 'GET',
      path,
      handler: () => htmlPage(title, inProduction(holds)),
    })),
    {
      method: 'GET',
      path: '/sell',
      handler: () => htmlPage('Sell your boat', SELL_CONTENT, '/img/1001/1.jpg'),
    },
    {
      method: 'GET',
      path: '/boat/:listing',
      handler: ({ params }) => {
        // Only the digits at the end count, so `sample-1002` looks up boat 1002. An address
        // without them gives NaN.
        const found = boat(Number(params.listing?.match(/\d+$/)?.[0]));
        return found
          ? boatPage(found)
          : htmlPage('Boat', '<p>This boat is not listed any more.</p>');
      },
    },
    {
      method: 'GET',
      path: '/fonts/*',
      // The package folder is the root of these files, so the prefix has to go:
      // `/fonts/400Regular/x.ttf` is looked up as `/400Regular/x.ttf`. An empty answer from the
      // file lookup becomes a 404.
      handler: async ({ path, headers }) =>
        (await font({ path: path.replace('/fonts', ''), headers })) ?? failure(404, 'No such font'),
    },
  ];
}
