import { readLines, type Line } from './lines';
import { LINE_BREAK } from './text';

type Block = Pick<Line, 'html' | 'list'>;

/** Joins the blocks, wrapping consecutive list items in their list tag. */
const writeBlocks = (blocks: readonly Block[]) =>
  blocks
    .map(({ html, list }, index) => {
      const begins = list && blocks[index - 1]?.list !== list;
      const ends = list && blocks[index + 1]?.list !== list;
      return (begins ? `<${list}>` : '') + html + (ends ? `</${list}>` : '');
    })
    .join('');

const isSame = (line: Line, other?: Line) => line.html === other?.html && line.list === other.list;

/**
 * Restores which lines followed a <br>, which the editor does not keep. An edit touches one range
 * of lines, so the lines before and after it take the flag from their former versions.
 */
const withFormerBreaks = (lines: readonly Line[], former: readonly Line[]): Line[] => {
  const shift = former.length - lines.length;
  const first = lines.findIndex((line, index) => !isSame(line, former[index]));
  const last = lines.findLastIndex((line, index) => !isSame(line, former[index + shift]));
  return lines.map((line, index) => {
    let counterpart: Line | undefined;
    if (first < 0 || index <= first) counterpart = former[index];
    else if (index > last) counterpart = former[index + shift];
    return { ...line, isBroken: counterpart?.isBroken ?? false };
  });
};

const writeParagraph = (lines: readonly Line[]): Block => {
  const [{ list } = { list: undefined }] = lines;
  const tag = list ? 'li' : 'p';
  const last = lines.length - 1;
  // A line break at the very end shows nothing by itself.
  const texts = lines.map(({ html }, at) => (at < last || !html ? html + LINE_BREAK : html));
  return { list, html: `<${tag}>${texts.join('')}</${tag}>` };
};

/**
 * A description as the editor takes it, in browsers and on phones: it knows neither line breaks
 * within a paragraph nor any block but paragraphs and lists, and a line break alone is a blank line.
 */
export const toEditorHtml = (description: string): string => {
  const blocks = readLines(description).map(({ html, list }) => {
    if (list) return { list, html: `<li>${html}</li>` };
    return { html: html ? `<p>${html}</p>` : '<br>' };
  });
  return `<html>${writeBlocks(blocks)}</html>`;
};

/** What the editor reports, as a description; `former` is the one that was changed. */
export const fromEditorHtml = (reported: string, former: string): string => {
  const lines = readLines(reported);
  const formerLines = readLines(former);
  if (
    lines.length === formerLines.length &&
    lines.every((line, at) => isSame(line, formerLines[at]))
  )
    return former;

  const paragraphs: Line[][] = [];
  for (const line of withFormerBreaks(lines, formerLines)) {
    const paragraph = paragraphs.at(-1);
    if (line.isBroken && paragraph) paragraph.push(line);
    else paragraphs.push([line]);
  }
  return writeBlocks(paragraphs.map(writeParagraph));
};
