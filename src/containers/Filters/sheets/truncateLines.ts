/** Characters reserved for the link on the last line; 3 extra, as its letters are larger. */
const ROOM_FOR_LINK = '... View more'.length + 3;

/** The text of the first lines, cut between words to leave room for a link; undefined when all fit. */
export const truncateLines = (
  lines: readonly string[],
  numberOfLines: number,
  prefixText: string,
): string | undefined => {
  if (lines.length <= numberOfLines) return undefined;
  const last = lines[numberOfLines - 1] ?? '';
  const piece = last.slice(0, Math.max(0, last.length - ROOM_FOR_LINK));
  const blank = piece.lastIndexOf(' ');
  const end = blank > piece.length / 2 ? blank : piece.length;
  const text = lines.slice(0, numberOfLines - 1).join('') + piece.slice(0, end);
  return (text.startsWith(prefixText) ? text.slice(prefixText.length) : text).trim();
};
