/*
 * Checks the three HTML helpers with literal strings: wrapping for the editor, cleaning what it
 * reports, and counting text. In the table, rows whose expected text equals the input show what
 * must be left alone.
 */
import { cleanReportedHtml, getPlainTextLength, normalizeHtmlForEnriched } from './editorHtml';

const page = (content: string) => `<html><body>${content}</body></html>`;

test.each([
  ['plain words become a paragraph', 'Clean boat', page('<p>Clean boat</p>')],
  [
    'bold and italic by their short names',
    '<strong class="x">A</strong><em>b</em>',
    page('<p><b>A</b><i>b</i></p>'),
  ],
  ['a longer tag that begins the same stays', '<embed src="x">', page('<p><embed src="x"></p>')],
  ['spans go, their text stays', '<span style="x">A</span>', page('<p>A</p>')],
  ['line breaks read alike', 'A<BR />B', page('<p>A<br>B</p>')],
  ['blocks are only wrapped', '<ul><li>A</li></ul>', page('<ul><li>A</li></ul>')],
  ['a whole page stays', ' <body><p>A</p></body>', ' <body><p>A</p></body>'],
  ['blanks stay', '   ', '   '],
])('%s', (_case, html, expected) => {
  expect(normalizeHtmlForEnriched(html)).toBe(expected);
});

test('line feeds between paragraphs are no text, those inside one are', () => {
  // The line feed after `</b>` survives because `b` is not a block tag; those between block tags
  // go.
  const reported =
    '<html>\n<body>\n<p>One two</p>\n<p><br></p>\n<p>A <b>b</b>\nc</p>\n</body>\n</html>';
  expect(cleanReportedHtml(reported)).toBe(page('<p>One two</p><p><br></p><p>A <b>b</b>\nc</p>'));
});

test('the length counts what is read, and character references as they are written', () => {
  // The reference counts as its five characters: 1 + 5 + 1.
  expect(getPlainTextLength('<p>a&amp;b</p>')).toBe(7);
  // `&nbsp;` becomes one blank before counting: 1 + 1 + 1.
  expect(getPlainTextLength('<p>a&nbsp;b</p>')).toBe(3);
});
