const INLINE_TAG = '(?:b|i|u|strong|em)';

export const beginsWithInlineTag = (line: string) =>
  new RegExp(`^<${INLINE_TAG}\\b[^<>]*>`, 'i').test(line);

/** Bold and italic have one tag each; spans go. */
export const normalizeInlineTags = (html: string) =>
  html
    .replace(/<(\/?)strong\b[^<>]*>/gi, '<$1b>')
    .replace(/<(\/?)em\b[^<>]*>/gi, '<$1i>')
    .replace(/<span[^<>]*>|<\/span>/gi, '');

const ADJACENT = new RegExp(`(</${INLINE_TAG}>)\\s*(?=<${INLINE_TAG}\\b[^<>]*>(?![,;:!?]))`, 'gi');

/** Words in different styles do not run into each other. */
export const insertWhitespaceBetweenAdjacentInlineTags = (html: string) =>
  html.replace(ADJACENT, '$1 ');
