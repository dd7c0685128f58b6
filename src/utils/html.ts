/*
 * Reads HTML into a flat list of styled text blocks and tidies a description for display. The
 * tokenizer reports positions of tags, attributes and text; readHtml cuts these pieces out of the
 * input and passes them to a BlockReader. The reader keeps style depths, open lists, the current
 * link and the unfinished block between calls, so calls must come in document order. Ending the
 * tokenizer files the last block.
 */
import {
  insertWhitespaceBetweenAdjacentInlineTags,
  normalizeDescription,
} from '@packages/description-html';
import { Tokenizer } from 'htmlparser2';

interface TextStyle {
  bold: boolean;
  italic: boolean;
  underline: boolean;
  href?: string;
}

/** Text in one style. */
export interface HtmlRun extends TextStyle {
  text: string;
}

interface HtmlBlock {
  runs: HtmlRun[];
  /** The rank of a heading, from 1 to 6. */
  heading?: number;
  /** How many lists it lies in. */
  level: number;
  /** The bullet or number of a list entry. */
  marker?: string;
}

/** Every tag that changes how text looks. Of all others only the text is read. */
const TAGS = {
  bold: 'b strong h1 h2 h3 h4 h5 h6',
  italic: 'i em',
  underline: 'u',
  hidden:
    'strike del s script style title textarea template iframe object noscript noembed noframes ' +
    'xmp svg math select',
};

type Effect = keyof typeof TAGS;

/**
 * Turned around for lookup by tag, for example "h1" to "bold". A tag has one effect at most:
 * listed twice, it would keep the later one.
 */
const EFFECTS = new Map(
  (Object.keys(TAGS) as Effect[]).flatMap((effect) =>
    TAGS[effect].split(' ').map((tag) => [tag, effect] as const),
  ),
);

const BLOCK_TAGS = new Set(
  'p div h1 h2 h3 h4 h5 h6 ul ol li blockquote pre table tr section article hr'.split(' '),
);
const LINK = /^(?:https?:\/\/|mailto:|tel:)/i;

/** Collects a flat list of text blocks, without recursion, so deep nesting cannot overflow. */
class BlockReader {
  readonly blocks: HtmlBlock[] = [];
  private block: HtmlBlock = { runs: [], level: 0 };
  /**
   * Empty at the start of a block; add and breakLine use it to leave out needless spaces and
   * breaks.
   */
  private lastCharacter = '';
  /**
   * Counts instead of flags: in <b><strong>x</strong>y</b> the count falls from 2 to 1 after x, so
   * y is still bold.
   */
  private depths: Record<Effect, number> = { bold: 0, italic: 0, underline: 0, hidden: 0 };
  private readonly depthsOutside: (typeof this.depths)[] = [];
  private readonly lists: { isNumbered: boolean; count: number }[] = [];
  /**
   * Waits until a block with text is filed, so in <li><p>c</p></li> the paragraph still gets the
   * marker although it begins a new block.
   */
  private marker?: string;
  private href?: string;

  open(tag: string, href: string) {
    if (tag === 'br') this.breakLine();
    // Cells do not begin a block of their own, so this space keeps their texts apart.
    if (tag === 'td' || tag === 'th') this.add(' ');
    // Entities in the address are already decoded here, so the pattern tests the real scheme. With
    // any other scheme, or a relative address, the text stays but carries no link.
    if (tag === 'a') this.href = LINK.test(href.trim()) ? href.trim() : undefined;
    if (BLOCK_TAGS.has(tag)) {
      // Must come before the heading, list and marker are set: it files the earlier text under the
      // old list depth and starts the block that the heading belongs to.
      this.endBlock();
      // Copied before this tag's own effect is counted, so closing an h2 also ends its bold. An hr
      // has no closing tag that would take the copy off again.
      if (tag !== 'hr') this.depthsOutside.push({ ...this.depths });
    }
    if (/^h[1-6]$/.test(tag)) this.block.heading = Number(tag[1]);
    if (tag === 'ul' || tag === 'ol') this.lists.push({ isNumbered: tag === 'ol', count: 0 });
    if (tag === 'li') this.beginEntry();
    const effect = EFFECTS.get(tag);
    if (effect) this.depths[effect] += 1;
  }

  close(tag: string) {
    if (tag === 'a') this.href = undefined;
    if (tag === 'ul' || tag === 'ol') this.lists.pop();
    const effect = EFFECTS.get(tag);
    // A stray closing tag must not bring the count below zero, or the next opening tag would have
    // no effect.
    if (effect) this.depths[effect] = Math.max(0, this.depths[effect] - 1);
    if (BLOCK_TAGS.has(tag)) {
      this.endBlock();
      // A style that was not closed ends with its paragraph.
      this.depths = this.depthsOutside.pop() ?? this.depths;
    }
  }

  add(text: string) {
    if (this.depths.hidden > 0) return;
    const collapsed = text.replace(/[ \t\n\r\f]+/g, ' ');
    // At the start of a block, or after a space or line break, a leading space is dropped: "a "
    // followed by " b" gives "a b".
    this.write(/^[ \n]?$/.test(this.lastCharacter) ? collapsed.replace(/^ /, '') : collapsed);
  }

  endBlock() {
    const { runs } = this.block;
    while (runs.length > 0) {
      const last = runs[runs.length - 1]!;
      // No-break spaces are trimmed too, so <p>&nbsp;</p> ends up without runs and is not filed. A
      // run that becomes empty is removed, and the one before it is trimmed next.
      last.text = last.text.trimEnd();
      if (last.text !== '') break;
      runs.pop();
    }
    if (runs.length > 0) {
      this.blocks.push({ ...this.block, level: this.lists.length, marker: this.marker });
      this.marker = undefined;
    }
    // A new array is needed, because the filed block still holds the old one.
    this.block = { runs: [], level: 0 };
    this.lastCharacter = '';
  }

  private beginEntry() {
    const list = this.lists.at(-1);
    if (list) list.count += 1;
    // Each open list has its own count, so an inner list starts at 1 and the outer one goes on
    // afterwards. An entry outside any list gets a bullet.
    this.marker = list?.isNumbered ? `${list.count}.` : '•';
  }

  private breakLine() {
    if (this.depths.hidden === 0 && this.lastCharacter !== '') this.write('\n');
  }

  private write(text: string) {
    if (text === '') return;
    const { bold, italic, underline } = this.depths;
    const { href } = this;
    const style = { bold: bold > 0, italic: italic > 0, underline: underline > 0, href };
    const last = this.block.runs.at(-1);
    // Text comes in pieces around entities; joining equal styles makes "a &amp; b" one run instead
    // of three. Without a former run last?.bold is undefined, which equals neither true nor false.
    const isSame =
      last?.bold === style.bold &&
      last.italic === style.italic &&
      last.underline === style.underline &&
      last.href === href;
    if (isSame) last.text += text;
    else this.block.runs.push({ ...style, text });
    this.lastCharacter = text.at(-1)!;
  }
}

/** Parses HTML into text, styles and links only; scripts and other active content are dropped. */
export function readHtml(html: string): HtmlBlock[] {
  const reader = new BlockReader();
  // The tokenizer reports a tag's name, attributes and end one by one; these variables hold them
  // until finishTag passes them on.
  let tag = '';
  let attribute = '';
  let href = '';
  const ignore = () => {};
  const finishTag = () => reader.open(tag, href);
  const piece = (start: number, end: number) => html.slice(start, end);

  const tokenizer = new Tokenizer(
    { decodeEntities: true },
    {
      onopentagname: (start, end) => {
        tag = piece(start, end).toLowerCase();
        // Cleared for each opening tag, so that an address cannot carry over to a later tag.
        href = '';
      },
      onattribname: (start, end) => {
        attribute = piece(start, end).toLowerCase();
      },
      onattribdata: (start, end) => {
        // A value with entities arrives in parts: "?a=1&amp;b=2" comes as "?a=1", "&" and "b=2".
        if (attribute === 'href') href += piece(start, end);
      },
      onattribentity: (code) => {
        if (attribute === 'href') href += String.fromCodePoint(code);
      },
      onattribend: ignore,
      onopentagend: finishTag,
      onselfclosingtag: finishTag,
      onclosetag: (start, end) => reader.close(piece(start, end).toLowerCase()),
      ontext: (start, end) => reader.add(piece(start, end)),
      ontextentity: (code) => reader.add(String.fromCodePoint(code)),
      oncomment: ignore,
      oncdata: ignore,
      ondeclaration: ignore,
      onprocessinginstruction: ignore,
      onend: () => reader.endBlock(),
    },
  );
  // The input is written in one go, so the reported positions can be used directly to slice html.
  tokenizer.write(html);
  tokenizer.end();
  return reader.blocks;
}

/** Whether there is anything to read: an emptied editor leaves its paragraphs behind. */
export const hasText = (html: string) => readHtml(html).length > 0;

/** A seller's description as its page shows it: without gaps at the end or between paragraphs. */
export const descriptionToDisplayHtml = (description: string | null | undefined) =>
  insertWhitespaceBetweenAdjacentInlineTags(normalizeDescription(description))
    .trim()
    .replace(/<p>\s*<\/p>$/i, '')
    .replace(/<br\s*\/?>$/i, '')
    .replace(/(?:<br\s*\/?>\s*){3,}/gi, '<br><br>')
    .replace(/<p>\s*<br\s*\/?>\s*<\/p>/gi, '');
