export const DEFAULT_MAX_CHARS = 450;
export const ELLIPSIS = '...';

/** A tag that is never closed takes in the rest of the text. */
const TAG = /<\/?[a-z][^>]*(?:>|$)/gi;
const NAMED_TAG = /<(\/?)([a-z][a-z\d]*)\b[^>]*>/gi;
const UNSEEN = /<!--[^]*?(?:-->|$)|<(script|style)\b[^]*?(?:<\/\1\s*>|$)/gi;

export const isHTML = (text: string): boolean => {
  const tag = text.search(/<\/?[a-z]/i);
  return tag >= 0 && text.includes('>', tag);
};

/** Removes comments, scripts and style sheets, whose content would count as text. */
const dropUnseen = (html: string): string => html.replace(UNSEEN, '');

/** The visible text of HTML, with its white space collapsed. */
export const stripHTML = (html: string): string =>
  dropUnseen(html).replace(TAG, '').replace(/\s+/g, ' ').trim();

const closeOpenTags = (html: string): string => {
  const open: string[] = [];
  for (const [tag, slash, name = ''] of html.matchAll(NAMED_TAG)) {
    const key = name.toLowerCase();
    if (slash) {
      const at = open.lastIndexOf(key);
      if (at >= 0) open.splice(at, 1);
    } else if (!tag.endsWith('/>')) open.push(key);
  }
  return open
    .reverse()
    .map((name) => `</${name}>`)
    .join('');
};

/** Cuts HTML after at most `maxChars` visible characters, between words. */
export const truncateHTML = (html: string, maxChars: number): string => {
  if (stripHTML(html).length <= maxChars) return html;
  let kept = '';
  let lastBlank = 0;
  let count = 0;
  for (const [piece] of html.matchAll(/<[^>]*>?|[^<]/g)) {
    if (count === maxChars) break;
    if (!piece.startsWith('<')) {
      if (piece === ' ') lastBlank = kept.length;
      count += 1;
    }
    kept += piece;
  }
  if (lastBlank > 0) kept = kept.slice(0, lastBlank);
  return kept + ELLIPSIS + closeOpenTags(kept);
};

export const cutPlainText = (text: string, maxChars: number): string =>
  text.slice(0, maxChars).trim();

/** The beginning of a text that is longer than `maxChars`. */
export const shorten = (text: string, maxChars: number): string => {
  const seen = dropUnseen(text);
  return isHTML(seen) ? truncateHTML(seen, maxChars) : cutPlainText(seen, maxChars) + ELLIPSIS;
};
