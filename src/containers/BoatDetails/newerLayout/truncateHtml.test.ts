/*
 * Checks that a cut counts only the visible characters, keeps whole words where it can and closes
 * the tags left open.
 */
import { stripHTML, truncateHTML } from './truncateHtml';

const HELLO = '<p>Hello <b>big</b> world</p>';

// The visible text of the sample is 15 characters, so a limit of 15 leaves it as it is. At 12 the
// cut would split "world" and goes back before it; a single long word is split.
test.each([
  [HELLO, 9, '<p>Hello...</p>'],
  [HELLO, 12, '<p>Hello <b>big</b>...</p>'],
  [HELLO, 15, HELLO],
  [`<p>${'a'.repeat(20)}</p>`, 5, '<p>aaaaa...</p>'],
  ['<p>Line one<br>line two and more</p>', 16, '<p>Line one<br>line...</br></p>'],
])('%s cut at %i', (html, maxChars, expected) => {
  expect(truncateHTML(html, maxChars)).toBe(expected);
});

test('what only looks like a tag is read', () => {
  expect(stripHTML('3 < 4 and 5 > 2')).toBe('3 < 4 and 5 > 2');
  expect(stripHTML(' <p>a</p>\n\n <p>b</p> ')).toBe('a b');
});
