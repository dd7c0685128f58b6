import { beginsWithInlineTag, normalizeInlineTags } from './inlineTags';
import {
  decodeCommonHtmlEntities,
  extractBodyInnerHtml,
  isHtml,
  LINE_BREAK,
  normalizeLineEndings,
  plainTextToParagraphHtml,
} from './text';

const BLOCK_TAG = '(?:p|div|h[1-6]|ul|ol|li|blockquote|table|pre)';
const HAS_BLOCKS = new RegExp(`<${BLOCK_TAG}\\b`, 'i');
const AFTER_BLOCK = new RegExp(`(</${BLOCK_TAG}>)\\s+(?=<)`, 'gi');
const BEFORE_BLOCK = new RegExp(`>\\s+(?=<${BLOCK_TAG}\\b[^<>]*>)`, 'gi');
const BEFORE_BLOCK_END = new RegExp(`\\s+(</${BLOCK_TAG}>)?`, 'gi');

/** Removes trailing line breaks. Splits the text, since a single regex would be far too slow. */
function stripTrailingBreaks(html: string) {
  const pieces = html.split(/(<br\s*\/?>)/i);
  const last = pieces.findLastIndex((piece, index) => index % 2 === 0 && piece.trim() !== '');
  return pieces.slice(0, last + 1).join('');
}

const stripEdgeBreaks = (html: string) =>
  stripTrailingBreaks(html.replace(/^(?:\s*<br\s*\/?>)+/i, '')).trim();

const normalizeHeadingsToParagraphs = (html: string) =>
  html.replace(/<h[1-6]\b[^<>]*>/gi, '<p>').replace(/<\/h[1-6]>/gi, '</p>');

/** Lines that each begin in a style of their own are paragraphs. */
export function wrapLooseStyledLinesAsParagraphs(html: string) {
  if (/<p\b[^<>]*>/i.test(html)) return html;
  const lines = stripTrailingBreaks(html)
    .split('\n')
    .map((line) => line.trim())
    .filter((line) => !/^(?:<br\s*\/?>)?$/i.test(line));
  return lines.length > 1 && lines.every(beginsWithInlineTag)
    ? lines.map((line) => `<p>${line}</p>`).join('')
    : html;
}

/** A paragraph that holds only a line break stands for a blank line. */
function writeSpacers(html: string) {
  const spacer = `<p>${LINE_BREAK}</p>`;
  const fillEmptyParagraphs = (text: string) =>
    text.replace(/<p(?:\s[^<>]*)?>(?:\s|<br\s*\/?>|&nbsp;)*<\/p>/gi, spacer);

  const spaced = fillEmptyParagraphs(html)
    .replace(/<\/br>|<br\s*\/?>/gi, LINE_BREAK)
    // Line breaks between paragraphs: each is a blank line.
    .replace(/(<\/p>)((?:\s*<br\s*\/?>){2,})/gi, (_, end: string, breaks: string) => {
      const count = breaks.split('<').length - 1;
      return end + spacer.repeat(count - 1) + LINE_BREAK;
    })
    .replace(/(<\/p>)\s*<br\s*\/?>\s*(?=<p\b[^<>]*>)/gi, `$1${spacer}`)
    // Line ends between paragraphs: one blank line, unless there is one already.
    .replace(new RegExp(`(${spacer})[^\\S\\n]*\\n\\s*(?=<p\\b[^<>]*>)`, 'gi'), '$1')
    .replace(
      /(<\/p>)[^\S\n]*\n\s*(?=<p\b[^<>]*>)(?!<p\b[^<>]*>\s*<br\s*\/?>\s*<\/p>)/gi,
      `$1${spacer}`,
    );
  return fillEmptyParagraphs(spaced).replace(new RegExp(`(?:${spacer}){3,}`, 'g'), spacer);
}

function ensureParagraphStructure(text: string) {
  const html = text.trim();
  return html === '' || HAS_BLOCKS.test(html) ? html : `<p>${html}</p>`;
}

const collapseWhitespaceBetweenTags = (html: string) =>
  html
    .replace(AFTER_BLOCK, '$1')
    .replace(BEFORE_BLOCK, '>')
    .replace(BEFORE_BLOCK_END, (space, blockEnd?: string) => blockEnd ?? space);

/**
 * One form for any description: paragraphs side by side, blank lines as paragraphs of a line break,
 * bold and italic as b and i. Takes time in proportion to the text.
 */
export function canonicalizeDescriptionHtml(description: string) {
  const text = decodeCommonHtmlEntities(normalizeLineEndings(description.trim()));
  if (text === '') return '';
  if (!isHtml(text)) return plainTextToParagraphHtml(text);

  const body = stripEdgeBreaks(extractBodyInnerHtml(text));
  const styled = normalizeInlineTags(normalizeHeadingsToParagraphs(body));
  const spaced = writeSpacers(wrapLooseStyledLinesAsParagraphs(styled));
  return collapseWhitespaceBetweenTags(ensureParagraphStructure(stripEdgeBreaks(spaced))).trim();
}
