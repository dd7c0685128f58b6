/*
 * Covers cutting by visible characters and reducing HTML to its text. Tags cost nothing towards
 * the limit, and a cut falls back to the last blank.
 */
import { shorten, stripHTML, truncateHTML } from './truncateHtml';

const HELLO = '<p>Hello <b>big</b> world</p>';

// At 12 the count ends inside "world", so the cut returns to the blank after "big"; 15 is the full
// visible length and changes nothing.
test.each([
  [HELLO, 9, '<p>Hello...</p>'],
  [HELLO, 12, '<p>Hello <b>big</b>...</p>'],
  [HELLO, 15, HELLO],
  [`<p>${'a'.repeat(20)}</p>`, 5, '<p>aaaaa...</p>'],
  ['<p>Line one<br>line two and more</p>', 16, '<p>Line one<br>line...</br></p>'],
])('%s cut at %i', (html, maxChars, expected) => {
  expect(truncateHTML(html, maxChars)).toBe(expected);
});

// A "<" followed by a blank starts no tag, so the first text is sliced at 13 characters.
test('plain text is cut where its characters end, whatever looks like a tag in it', () => {
  expect(shorten('draft < 3 ft, beam > 8 ft', 13)).toBe('draft < 3 ft,...');
  expect(shorten('<p>One two three</p>', 5)).toBe('<p>One...</p>');
});

test.each([
  ['3 < 4 and 5 > 2', '3 < 4 and 5 > 2'],
  [' <p>a</p>\n\n <p>b</p> ', 'a b'],
  ['Clean <b', 'Clean'],
])('of %j is read %j', (html, text) => {
  expect(stripHTML(html)).toBe(text);
});

// The unclosed script swallows everything after it.
test('what a text program left behind does not count as text', () => {
  const leftovers = '<!--[if gte mso 9]><xml>1</xml><![endif]--><STYLE>p { margin: 0 }</STYLE >';
  const html = `${leftovers}<p>Clean hull</p><script>alert(1)`;
  expect(stripHTML(html)).toBe('Clean hull');
  expect(shorten(html, 7)).toBe('<p>Clean...</p>');
});
