import type { Route, SandboxRequest } from '../http/types.ts';
import { escapeHtml, htmlPage } from './html.ts';

const PAGES: { path: string; title: string; content?: string }[] = [
  { path: '/terms', title: 'Terms of use' },
  { path: '/privacy', title: 'Privacy policy' },
  { path: '/help/location', title: 'How to share your location' },
  { path: '/store/apps/details', title: 'Quaymart in the store' },
  { path: '/myboats/tab/boatsForSale', title: 'My boats for sale' },
  { path: '/boats/*', title: 'Boats' },
  { path: '/boats-for-sale/*', title: 'Boats for sale' },
  { path: '/boat/:listing', title: 'Boat' },
  { path: '/boat-loans/apply', title: 'Apply for a boat loan' },
];

/** In a frame the app cannot reach into the page, so it sends the text to run as a message. */
const RUN_MESSAGES = `<script>
addEventListener('message', function (event) {
  if (!/^https?:\\/\\/(localhost|127\\.0\\.0\\.1)(:\\d+)?$/.test(event.origin)) return;
  if (!event.data || typeof event.data.run !== 'string') return;
  (0, eval)(event.data.run);
  parent.postMessage({ query: location.search }, event.origin);
});
</script>`;

const SELL_CONTENT =
  '<p>Sell your boat with us.</p><p><a href="mailto:support@quaymart.example">Write to us</a></p>' +
  `<p><a href="tel:+15550100100">Call us</a></p>${RUN_MESSAGES}`;

export const sitePageRoutes: Route[] = [
  ...PAGES,
  { path: '/sell', title: 'Sell your boat', content: SELL_CONTENT },
].map(({ path, title, content = '' }) => ({
  method: 'GET',
  path,
  handler: (request) => htmlPage(title, addressOf(request) + content),
}));

function addressOf({ path, rawQuery }: SandboxRequest): string {
  return `<p><code>${escapeHtml(rawQuery ? `${path}?${rawQuery}` : path)}</code></p>`;
}
