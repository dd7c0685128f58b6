import { Parser } from 'htmlparser2';

import { wrapLooseStyledLinesAsParagraphs } from './canonicalHtml';
import { isHtml } from './text';

export interface Line {
  html: string;
  /** The tag of the list that the line is an item of. */
  list?: string;
  /** Begins after a line break, in the paragraph of the line before. */
  isBroken: boolean;
}

const STYLES: Partial<Record<string, string>> = {
  b: 'b',
  strong: 'b',
  i: 'i',
  em: 'i',
  u: 'u',
  ins: 'u',
  s: 's',
  strike: 's',
  del: 's',
};
const PARAGRAPH = /^(?:p|h[1-6]|li)$/;
const APART = /^(?:p|h[1-6]|li|ul|ol|blockquote|pre|table)$/;
const LINE = /^(?:div|tr|section|article|header|footer|hr)$/;
const HIDDEN = /^(?:script|style|title)$/;

const REFERENCES: Partial<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  '\u00a0': '&nbsp;',
};
const escape = (text: string, special: RegExp) =>
  text.replace(special, (character) => REFERENCES[character] ?? character);

/** Words side by side in one style share its tags. */
const joinStyles = (html: string): string => {
  const joined = html.replace(/<\/([bius])><\1>/g, '');
  return joined === html ? html : joinStyles(joined);
};

/** Turns plain-text newlines and escaped <br> tags into real line-break markup. */
const markBreaks = (text: string) =>
  (isHtml(text)
    ? wrapLooseStyledLinesAsParagraphs(text)
    : text.replace(/\r\n?|\n/g, '<br>')
  ).replace(/&lt;\s*br\s*(?:\/\s*)?&gt;/gi, '<br>');

/** The lines of any description, each with its words, their styles and nothing else. */
export const readLines = (description: string): Line[] => {
  const lines: Line[] = [];
  const lists: string[] = [];
  const styles: string[] = [];
  let link = '';
  let isHidden = false;
  let html = '';
  let isAfterBlank = true;
  // The paragraph that is being read has no line yet.
  let isEmpty = false;
  // A new paragraph has begun since the last line.
  let isApart = true;

  const endLine = () => {
    const text = joinStyles(html).replace(/ ((?:<\/\w>)*)$/, '$1');
    lines.push({ html: text, list: lists.at(-1), isBroken: !isApart });
    html = '';
    isAfterBlank = true;
    isEmpty = false;
    isApart = false;
  };
  const endBlock = (tag: string) => {
    if (html) endLine();
    isApart ||= APART.test(tag);
  };
  const isBlock = (tag: string) => APART.test(tag) || LINE.test(tag);

  const write = (text: string) => {
    const collapsed = text.replace(/[ \t\n\r\f]+/g, ' ');
    const words = isAfterBlank ? collapsed.replace(/^ /, '') : collapsed;
    if (isHidden || !words) return;
    const styled = Object.keys(STYLES)
      .filter((tag) => styles.includes(tag))
      .reduceRight((inner, tag) => `<${tag}>${inner}</${tag}>`, escape(words, /[&<>\u00a0]/g));
    html += link ? `${link}${styled}</a>` : styled;
    isAfterBlank = words.endsWith(' ');
  };

  const parser = new Parser({
    onopentag: (tag, { href }, isImplied) => {
      if (tag === 'br') endLine();
      if (tag === 'td' || tag === 'th') write(' ');
      if (isBlock(tag)) endBlock(tag);
      if (PARAGRAPH.test(tag)) isEmpty = !isImplied;
      if (tag === 'ul' || tag === 'ol') lists.push(tag);
      if (tag === 'a' && href) link = `<a href="${escape(href, /[&<>"]/g)}">`;
      if (HIDDEN.test(tag)) isHidden = true;
      const style = STYLES[tag];
      if (style) styles.push(style);
    },
    ontext: write,
    onclosetag: (tag, isImplied) => {
      if (isBlock(tag)) endBlock(tag);
      if (PARAGRAPH.test(tag) && isEmpty && !isImplied) {
        endLine();
        isApart = true;
      }
      if (tag === 'ul' || tag === 'ol') lists.pop();
      if (tag === 'a') link = '';
      if (HIDDEN.test(tag)) isHidden = false;
      const style = STYLES[tag];
      if (style) styles.splice(styles.lastIndexOf(style), 1);
    },
  });
  parser.end(markBreaks(description));
  endBlock('p');

  const isText = ({ html: text, list }: Line) => Boolean(text || list);
  return lines.slice(Math.max(0, lines.findIndex(isText)), lines.findLastIndex(isText) + 1);
};
