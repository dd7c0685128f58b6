/**
 * Takes a picture of a page: node scripts/screenshot.ts ADDRESS FILE.png [WIDTH] [HEIGHT]
 * Without arguments it takes the README's picture.
 */
import { launchBrowser } from './browser.ts';

const [address, file, width = '412', height = '915'] = process.argv.slice(2);
if (!address) {
  await import('./drawReadmePicture.ts');
  process.exit();
}
if (!file) throw new Error('Usage: screenshot.ts ADDRESS FILE.png [WIDTH] [HEIGHT]');

const browser = await launchBrowser();
const page = await browser.newPage({
  viewport: { width: Number(width), height: Number(height) },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  ignoreHTTPSErrors: true,
});
page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
page.on('pageerror', (error) => console.error(error.stack));
await page.goto(address, { waitUntil: 'networkidle' });
await page.screenshot({ path: file });
await browser.close();
