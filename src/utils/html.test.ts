/*
 * Checks the HTML reader, the display clean-up and the test for emptiness with tables of input and
 * expected output. The read helper flattens each block into one string, so that styles, list
 * depth, markers and links are compared at once. The last table repeats a piece of markup many
 * times and limits the time for clean-up and reading together.
 */
import { descriptionToDisplayHtml, hasText, readHtml } from './html';

/** What is read, with each style written out. */
const read = (html: string) =>
  readHtml(html).map(({ runs, level, marker }) =>
    [
      ...Array<string>(level).fill('>'),
      marker,
      runs
        .map(({ text, bold, italic, underline, href }) => {
          const marks = (bold ? '*' : '') + (italic ? '/' : '') + (underline ? '_' : '');
          return `${marks}${text}${marks}${href ? `(${href})` : ''}`;
        })
        .join(''),
    ]
      .filter(Boolean)
      .join(' '),
  );

test.each([
  [
    '<p>One\n  line &amp; <b>bold <i>both</i></b><br/>next</p>',
    ['One line & *bold **/both*/\nnext'],
  ],
  ['<p>a</p>loose<div><p> </p></div><h2>Title</h2>', ['a', 'loose', '*Title*']],
  [
    '<ul><li>a<ol><li>b</li><li><p>c</p></li></ol></li></ul>d',
    ['> • a', '> > 1. b', '> > 2. c', 'd'],
  ],
  ['<p><b>open</p><p>plain</p>', ['*open*', 'plain']],
  ['Was <del>$9</del><s>8</s> <u>$7</u>', ['Was _$7_']],
  ['<a href="https://a.test/?a=1&amp;b=2">site</a>', ['site(https://a.test/?a=1&b=2)']],
  [
    '<a href=" MAILTO:a@b.test">mail</a> <a href="tel:1">call</a>',
    ['mail(MAILTO:a@b.test) call(tel:1)'],
  ],
  ['<a href="javascript:run()">no</a><a href="java\nscript:run()">no</a>', ['nono']],
  ['<a href="&#106;avascript:run()">no</a><a href="quaymart://x">no</a>', ['nono']],
  ['<img src=x onerror="run()">a<script>run("<p>x</p>")</script><!-- c --><x-y>b</x-y>', ['ab']],
  ['<svg onload=run()><text>a</text></svg>b<style>p{}</style><script>never closed', ['b']],
])('%j is read as %j', (html, blocks) => {
  expect(read(html)).toEqual(blocks);
});

test.each([
  [null, ''],
  ['<p>a</p><br><br><p>b</p>\n<p>c</p>', '<p>a</p><p>b</p><p>c</p>'],
  ['<p>a<br><br><br> <br>b</p>', '<p>a<br><br>b</p>'],
  ['<b>Fast</b><i>and clean</i>', '<p><b>Fast</b> <i>and clean</i></p>'],
])('%j is shown as %j', (description, html) => {
  expect(descriptionToDisplayHtml(description)).toBe(html);
});

test.each([
  ['', false],
  ['<p>&nbsp;</p>\n<p><br></p>', false],
  ['<p><b>a</b></p>', true],
])('%j says something: %s', (html, isSaying) => {
  expect(hasText(html)).toBe(isSaying);
});

const MANY = 100_000;

// Each row gives a start, a piece to repeat and an end. The text begins with "a" in every row,
// which the check inside timeFor relies on.
test.each([
  ['<p>a</p>', '<br> ', '<p>b</p>'],
  ['a', '<br> ', 'b'],
  ['<p>a', '<br> ', '</p>'],
  ['<p>a</p>', '\n', '<p'],
  ['<p>a</p>', '<p> </p>', ''],
  ['<p>a</p>', '<p ', '>'],
  ['<p>a</p>', '<b>', '</i>'],
  ['<p>a</p>&lt;br', ' ', ''],
  ['<p>a</p>', '<div>', ''],
])('%j, many times %j, %j: read at once', (start, middle, end) => {
  const timeFor = (count: number) => {
    const begin = performance.now();
    const blocks = readHtml(descriptionToDisplayHtml(start + middle.repeat(count) + end));
    expect(blocks[0]?.runs[0]?.text).toMatch(/^a/);
    return performance.now() - begin;
  };
  // A short first run keeps one-time start-up costs out of the measured one.
  timeFor(60);
  // Work that grows with the square of the input would need about 10 billion steps for 100,000
  // repeats; this limit is there to catch that.
  expect(timeFor(MANY)).toBeLessThan(4000);
});
