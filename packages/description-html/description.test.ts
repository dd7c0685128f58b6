/*
 * Pins down three functions on stored descriptions with tables of input and expected output: the
 * canonical HTML, the length of its plain text, and the spacing between neighbouring inline tags.
 */
import {
  getDescriptionPlainTextLength,
  insertWhitespaceBetweenAdjacentInlineTags,
  normalizeDescription,
} from '.';

// Two breaks between paragraphs stay two blank lines, whereas four first become four blank lines
// and then collapse, since a run of three or more is cut to one.
test.each([
  [undefined, ''],
  [' \n ', ''],
  ['Hello world', '<p>Hello world</p>'],
  ['Line one\r\nLine two\n\nPara two', '<p>Line one<br />Line two</p><p>Para two</p>'],
  ['a\n\n\n\nb', '<p>a</p><p>b</p>'],
  ['size < 10 ft', '<p>size < 10 ft</p>'],
  ['x<y>z', '<p>x<y>z</p>'],
  ['a&lt;br /&gt;b&nbsp;c', '<p>a<br />b c</p>'],
  ['<p>a</p>\n<p>b</p>\n<p>c</p>', '<p>a</p><p><br /></p><p>b</p><p><br /></p><p>c</p>'],
  ['<p>a</p> <p class="x">b</p>', '<p>a</p><p class="x">b</p>'],
  ['<p>a</p> <br> <p>b</p>', '<p>a</p><p><br /></p><p>b</p>'],
  ['<p>a</p><br>\n<BR/><p>b</p>', '<p>a</p><p><br /></p><p><br /></p><p>b</p>'],
  ['<p>a</p><br><br><br><br><p>b</p>', '<p>a</p><p><br /></p><p>b</p>'],
  ['<p>a</p><p></p><p id="x">&nbsp;</p><p></p><p>b</p>', '<p>a</p><p><br /></p><p>b</p>'],
  ['<br><br><p>a</p><br>', '<p>a</p>'],
  ['<html lang="en"><body class="x"><p>a</p></body></html>', '<p>a</p>'],
  ['<html><b>a</b></html>', '<p><b>a</b></p>'],
  ['<html><body></body></html>', ''],
  ['<body><p>a</p>', '<body><p>a</p>'],
  ['<p><br></p>', '<p><br /></p>'],
  ['<b>Bold</b>\n<i>Italic</i><br>', '<p><b>Bold</b></p><p><i>Italic</i></p>'],
  ['<b>one</b>\nplain two', '<p><b>one</b>\nplain two</p>'],
  ['<h2 id="t">Title</h2><p>x</p>', '<p>Title</p><p>x</p>'],
  [`<strong>x</strong> and <em>y</em> <span style='a'>z</span>`, '<p><b>x</b> and <i>y</i> z</p>'],
  ['<div>\n<p>Hello</p>\n</div>', '<div><p>Hello</p></div>'],
  ['<ul>\n <li>a</li>\n <li>b</li>\n</ul>', '<ul><li>a</li><li>b</li></ul>'],
])('%j becomes %j', (description, html) => {
  expect(normalizeDescription(description)).toBe(html);
  // The canonical form has to be a fixed point: normalizing it again changes nothing.
  expect(normalizeDescription(html)).toBe(html);
});

// Two paragraphs of one letter count 4, so the gap between them adds 2. An ampersand written as an
// entity counts its five characters, and emoji count in UTF-16 units, here 1 + 2.
test.each([
  ['<p>a</p><p>b</p>', 4],
  ['<p>a</p><p><br /></p><p>b</p>', 7],
  ['<p>a &amp; b</p>', 9],
  ['<ul><li>a</li><li>b</li></ul><p>c</p>', 5],
  ['  \n', 0],
  ['⛵🚤', 3],
])('%j counts %d', (html, count) => {
  expect(getDescriptionPlainTextLength(html)).toBe(count);
});

// A space goes before an opening tag unless its text begins with one of , ; : ! ?; the full stop
// is not among them.
test.each([
  ['<b>Hi</b><i>there</i>', '<b>Hi</b> <i>there</i>'],
  ['<b>Hi</b><i>, there</i>', '<b>Hi</b><i>, there</i>'],
  ['<b>a</b>   <u class="x">b</u>', '<b>a</b> <u class="x">b</u>'],
  ['<b>a</b><i>.</i>', '<b>a</b> <i>.</i>'],
  ['<i>a</i><b></b><u>c</u>', '<i>a</i> <b></b> <u>c</u>'],
  ['<b>a</b></i>', '<b>a</b></i>'],
])('%j is spaced %j', (html, spaced) => {
  expect(insertWhitespaceBetweenAdjacentInlineTags(html)).toBe(spaced);
});
