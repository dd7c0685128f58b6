/** The pattern stops at the next "<" or ">", so an unclosed tag is not scanned to the end. */
export const isHtml = (text: string) => /<\/?[a-z][^<>]*>/i.test(text);

export const normalizeLineEndings = (text: string) => text.replace(/\r\n?/g, '\n');

export const decodeCommonHtmlEntities = (text: string) =>
  text.replace(/&lt;\s*br\s*(?:\/\s*)?&gt;/gi, '\n').replace(/&nbsp;/gi, ' ');

export const LINE_BREAK = '<br />';

/** Blank lines part paragraphs; single line ends break lines. */
export const plainTextToParagraphHtml = (text: string) =>
  text
    .split(/\n{2,}/)
    .map((paragraph) => `<p>${paragraph.replaceAll('\n', LINE_BREAK)}</p>`)
    .join('');

const bodyContent = (html: string) => {
  const opening = /<body[^<>]*>/i.exec(html);
  const closing = [...html.matchAll(/<\/body>/gi)].at(-1);
  if (!opening || !closing) return undefined;
  const start = opening.index + opening[0].length;
  return closing.index < start ? undefined : html.slice(start, closing.index);
};

/** The body of a full HTML document; any other text is returned as it is. */
export function extractBodyInnerHtml(text: string) {
  const html = text.trim();
  if (/^<html[\s>]/i.test(html)) {
    return (
      bodyContent(html) ??
      html
        .replace(/^<html[^<>]*>/i, '')
        .replace(/<\/html>$/i, '')
        .trim()
    );
  }
  return (/^<body[\s>]/i.test(html) ? bodyContent(html) : undefined) ?? text;
}
