/*
 * Checks the way of a description through the rich-text editor and back: toEditorHtml opens it, a
 * simulated browser or phone adds text at its end, and fromEditorHtml turns the report into a
 * description with the help of the former one. The last table passes hand-written reports straight
 * to fromEditorHtml.
 */
import { makeEditor } from '../../phone/editor';
import { fromEditorHtml, toEditorHtml } from '.';

/** Each editor's HTML after typing at the end; the browser's keeps the format it was given. */
const EDITORS = {
  'a browser': (html: string, typed: string) => html.replace(/(<\/\w+>)+$/, `${typed}$&`),
  'a phone': (html: string, typed: string) => {
    const editor = makeEditor();
    editor.read(html);
    editor.write(typed);
    return editor.report();
  },
};

/**
 * Each is already in the form that fromEditorHtml writes, so the rest must come back character for
 * character after an edit.
 */
const DESCRIPTIONS = [
  ['paragraphs', '<p>a</p><p>b</p>'],
  ['line breaks', '<p>a<br />b<br /><br />c</p><p>d</p>'],
  ['blank lines', '<p>a</p><p><br /></p><p><br /></p><p>b</p>'],
  ['styles', '<p>a <b>b <i>c</i></b> <u>d</u></p><p>e</p>'],
  ['a list', '<p>a</p><ul><li>b</li><li>c<br />d</li></ul><p>e</p>'],
  ['letters beyond ASCII', '<p>Don’t – 30 m² &amp; ⛵ &lt;3&nbsp;m</p>'],
] as const;

describe.each(Object.entries(EDITORS))('in %s', (_device, type) => {
  test.each(DESCRIPTIONS)('%s stay as they are when a letter is added', (_case, description) => {
    const opened = toEditorHtml(description);
    expect(fromEditorHtml(type(opened, ''), description)).toBe(description);
    // Works only for descriptions that end in a paragraph; with a list at the end nothing would be
    // replaced and the expectation would fail.
    const longer = description.replace(/<\/p>$/, '!</p>');
    expect(fromEditorHtml(type(opened, '!'), description)).toBe(longer);
  });

  test.each([
    ['lines of plain text', 'a\r\nb\n\nc', '<p>a<br />b<br /><br />c!</p>'],
    ['lines in blocks', '<div>a</div>\n<div><br></div><div>b</div>', '<p>a<br /><br />b!</p>'],
    ['paragraphs on lines of their own', '<p>a</p>\n<p>b</p>\n', '<p>a</p><p>b!</p>'],
    [
      'headings and strong words',
      '<h2>a</h2><p><strong>b</strong> c</p>',
      '<p>a</p><p><b>b</b> c!</p>',
    ],
    [
      'styled lines',
      '<b>a</b>\n<i>b</i>\n<u>c</u>d',
      '<p><b>a</b></p><p><i>b</i></p><p><u>c</u>d!</p>',
    ],
    ['a whole document', '<html><head><title>x</title></head><body>a</body></html>', '<p>a!</p>'],
  ])('%s keep their spacing, and are untouched by looking', (_case, stored, changed) => {
    const opened = toEditorHtml(stored);
    // Lines are compared, not markup, so an unedited description returns exactly as stored, even
    // in a form that an edit would rewrite.
    expect(fromEditorHtml(type(opened, ''), stored)).toBe(stored);
    expect(fromEditorHtml(type(opened, '!'), stored)).toBe(changed);
  });
});

// The former lines are a, b and c, of which only b follows a break. An added line takes the flag
// of the former line at its index: x at index 1 takes b's and joins the paragraph, x at index 2
// takes c's and begins its own.
test.each([
  [
    'a line added to a paragraph',
    '<p>a</p><p>x</p><p>b</p><p>c</p>',
    '<p>a<br />x<br />b</p><p>c</p>',
  ],
  [
    'a paragraph added between two',
    '<p>a</p><p>b</p><p>x</p><p>c</p>',
    '<p>a<br />b</p><p>x</p><p>c</p>',
  ],
  ['lines that became one', '<p>ab</p><p>c</p>', '<p>ab</p><p>c</p>'],
  ['a line taken away', '<p>a</p><p>b</p>', '<p>a<br />b</p>'],
  [
    'all of it written anew',
    '<p>x</p><p>y</p><br><p>z</p>',
    '<p>x</p><p>y</p><p><br /></p><p>z</p>',
  ],
  ['nothing left', '<p></p>', ''],
])('%s', (_case, reported, description) => {
  expect(fromEditorHtml(`<html>${reported}</html>`, '<p>a<br />b</p><p>c</p>')).toBe(description);
});
