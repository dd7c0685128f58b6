/**
 * The text editor of `react-native-enriched-html` as it reads and reports HTML on Android: its
 * `EnrichedParser.java` for paragraphs, lists, bold, italic and underlined text.
 */
import { Parser } from 'htmlparser2';

/**
 * One character of the text with its formatting; a line break is a letter, too.
 */
interface Letter {
  text: string;
  /** In the order of their closing tags, which is how Android orders its spans. */
  styles: { tag: string }[];
  list?: string;
}

/**
 * Of several spaces in a row all but the last become non-breaking, so three give `&nbsp;&nbsp;`
 * and a plain space.
 */
const escape = (text: string) =>
  [...text.replace(/ +(?= )/g, (spaces) => '\u00a0'.repeat(spaces.length))]
    .map((letter) => {
      const code = letter.codePointAt(0)!;
      // Has to come before the next line, which would write it as `&#160;`.
      if (letter === '\u00a0') return '&nbsp;';
      if (code > 0x7e || code < 0x20) return `&#${code};`;
      return { '<': '&lt;', '>': '&gt;', '&': '&amp;' }[letter] ?? letter;
    })
    .join('');

const writeLine = (line: Letter[]) => {
  let html = '';
  for (let at = 0, end; at < line.length; at = end) {
    const { styles } = line[at]!;
    end = at + 1;
    // Styles are compared as objects, not by tag: `<b>a</b><b>b</b>` stays two runs, since each
    // closing tag makes its own.
    const isSame = (other: Letter) =>
      other.styles.length === styles.length && styles.every((each) => other.styles.includes(each));
    while (end < line.length && isSame(line[end]!)) end++;
    const text = line.slice(at, end).map((letter) => letter.text);
    // The tag closed first is written outermost: `<b><i>x</i></b>` comes back as
    // `<i><b>x</b></i>`.
    const opening = styles.map(({ tag }) => `<${tag}>`).join('');
    const closing = styles.map(({ tag }) => `</${tag}>`).reverse();
    html += opening + escape(text.join('')) + closing.join('');
  }
  return html;
};

export const makeEditor = () => {
  let letters: Letter[] = [];

  const read = (html: string) => {
    letters = [];
    // Anything without the enclosing tag is taken as plain text, its markup included.
    if (!/^<html>.*<\/html>$/s.test(html)) return write(html);
    const starts: number[] = [];
    let list: string | undefined;
    let isEmpty = false;
    // An empty text counts as the start of a line, so a first paragraph adds no break.
    const last = () => letters.at(-1)?.text ?? '\n';
    const endLine = () => last() !== '\n' && write('\n');
    new Parser({
      onopentag: (tag: string) => {
        starts.push(letters.length);
        if (/^([uo]l|li|p)$/.test(tag)) endLine();
        if (/^[uo]l$/.test(tag)) list = tag;
        if (/^(li|p)$/.test(tag)) isEmpty = true;
        // `endLine` may just have added a break, which belongs to the line before and not to this
        // item.
        if (tag === 'li') starts[starts.length - 1] = letters.length;
      },
      ontext: (text: string) => {
        for (const letter of text.replaceAll('\n', ' ')) {
          if (letter === ' ' && /[ \n]/.test(last())) continue;
          write(letter);
          isEmpty = false;
        }
      },
      onclosetag: (tag: string) => {
        // Taken before any break is added below, so that break gets neither style nor list.
        const inside = letters.slice(starts.pop());
        if (tag === 'br') write('\n');
        const style = { tag };
        if (/^[biu]$/.test(tag)) for (const letter of inside) letter.styles.push(style);
        if (tag === 'li') for (const letter of inside) letter.list = list;
        if (/^([uo]l|li|p)$/.test(tag)) endLine();
        // A paragraph that holds a line break alone counts as empty, too.
        if (tag === 'p' && isEmpty) write('\n');
      },
    }).end(html);
    while (letters.length > 0 && last() === '\n') letters.pop();
  };
  const write = (text: string) => {
    for (const letter of text) letters.push({ text: letter, styles: [] });
  };
  const report = () => {
    // Without letters there is no line at all, not an empty one that would be reported as `<br>`.
    const lines: Letter[][] = letters.length > 0 ? [[]] : [];
    for (const letter of letters) {
      if (letter.text === '\n') lines.push([]);
      else lines.at(-1)!.push(letter);
    }
    let html = '';
    let open: string | undefined;
    for (const line of lines) {
      // The first letter decides for its line. An empty line has none, so it closes an open list.
      const list = line[0]?.list;
      if (open && open !== list) html += `</${open}>\n`;
      if (list && open !== list) html += `<${list}>\n`;
      open = list;
      const tag = list ? 'li' : 'p';
      html += line.length > 0 ? `<${tag}>${writeLine(line)}</${tag}>\n` : '<br>\n';
    }
    return `<html>\n${html}${open ? `</${open}>\n` : ''}</html>`;
  };
  return { read, write, report };
};
