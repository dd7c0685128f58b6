/*
 * Checks how the selling page's address is built, decoded and validated, and which values get into
 * the script call that updates it.
 */
import {
  buildFsboAttributionUpdateCall,
  buildFsboWebViewUrl,
  decodeFsboEnvUrl,
  isValidUrl,
} from './sellPageAddress';

const PAGE = 'https://quaymart.test/sell/?mobileApp=true';

// "selling_tab!" loses its exclamation mark before the lookup and so matches, while "Selling_Tab"
// is dropped because the comparison is case-sensitive.
test.each([
  ['bottom_navigation', '&entry=bottom_navigation&fs=0'],
  ['selling_tab!', '&entry=selling_tab&fs=0'],
  ['Selling_Tab', '&fs=0'],
  [undefined, '&fs=0'],
])('opened from %p the page is told %p', (entry, query) => {
  expect(buildFsboWebViewUrl(PAGE, { entry, fs: '0' })).toBe(PAGE + query);
});

test('what the setting already says is replaced in its place', () => {
  expect(buildFsboWebViewUrl('https://quaymart.test/?fs=0&a=b', { fs: '1' })).toBe(
    'https://quaymart.test/?fs=1&a=b',
  );
});

// "sell%20here" decodes to "sell here", which is no URL, so the text comes back with its %20.
test('an encoded setting is read, anything else stays', () => {
  expect(decodeFsboEnvUrl(encodeURIComponent(PAGE))).toBe(PAGE);
  expect(decodeFsboEnvUrl('sell%20here')).toBe('sell%20here');
});

test.each(['mailto:a@b.test', 'tel:1', 'quaymart://home', 'javascript:alert(1)', 'sell'])(
  '%s is opened nowhere',
  (url) => expect(isValidUrl(url)).toBe(false),
);

// Without its punctuation the second entry is "alert1", which is no known entry, so the key is
// missing from the JSON.
test('the page gets the entry only when it is one', () => {
  expect(buildFsboAttributionUpdateCall({ entry: 'selling_tab', fs: '1' })).toContain(
    '({"fs":"1","entry":"selling_tab"})',
  );
  expect(buildFsboAttributionUpdateCall({ entry: '");alert(1)', fs: '0' })).toContain(
    '({"fs":"0"})',
  );
});
