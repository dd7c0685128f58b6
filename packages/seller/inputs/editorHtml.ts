const BLOCK = 'p|div|h[1-6]|ul|ol|li|blockquote|table|pre';
const BETWEEN_BLOCKS = new RegExp(
  `(</?(?:${BLOCK}|html|body)\\b[^>]*>)\\s+(?=</?(?:${BLOCK}|html|body)\\b)`,
  'gi',
);
const HAS_BLOCK = new RegExp(`<(?:${BLOCK})\\b`, 'i');

/** Any HTML in the form that the editor takes. */
export const normalizeHtmlForEnriched = (html = ''): string => {
  const plain = html
    .replace(/<(\/?)strong\b[^>]*>/gi, '<$1b>')
    .replace(/<(\/?)em\b[^>]*>/gi, '<$1i>')
    .replace(/<\/?span[^>]*>/gi, '')
    .replace(/<br\s*\/?>/gi, '<br>');
  const core = plain.trim();
  if (!core || /^<(html|body)[\s>]/i.test(core)) return plain;
  return `<html><body>${HAS_BLOCK.test(core) ? core : `<p>${core}</p>`}</body></html>`;
};

/** On a phone the editor reports line feeds between the blocks, which would read as blank lines. */
export const cleanReportedHtml = (html: string): string => html.replace(BETWEEN_BLOCKS, '$1');

export const getPlainTextLength = (html: string): number =>
  html.replace(/<[^>]*>/g, '').replace(/&nbsp;/g, ' ').length;
