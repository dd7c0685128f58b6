/*
 * Turns description HTML into plain text to measure its length, a boundary between paragraphs
 * counting as two line ends.
 */
import { decodeCommonHtmlEntities, extractBodyInnerHtml, normalizeLineEndings } from './text';

const PARAGRAPH_TAG = '(?:p|div|h[1-6]|blockquote|li|pre|table)';
const PARAGRAPH_BOUNDARY = new RegExp(`</${PARAGRAPH_TAG}>\\s*<${PARAGRAPH_TAG}\\b[^<>]*>`, 'gi');

function htmlToPlainText(html: string) {
  const body = extractBodyInnerHtml(decodeCommonHtmlEntities(normalizeLineEndings(html)));
  if (body.trim() === '') return '';
  // Boundaries go first, since the last step strips the tags that mark them: two one-letter
  // paragraphs count 4.
  return body
    .replace(PARAGRAPH_BOUNDARY, '\n\n')
    .replace(/<\/?br\s*\/?>/gi, '\n')
    .replace(/<\/?[a-z][^<>]*>/gi, '');
}

/** What counts towards the limit of a description. */
export const getDescriptionPlainTextLength = (html: string) => htmlToPlainText(html).length;
