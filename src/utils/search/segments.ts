/** Reads one segment of a multi-select text; undefined when it is no JSON list. */
const parseSegment = (text: string): unknown[] | undefined => {
  try {
    const segment: unknown = JSON.parse(text);
    return Array.isArray(segment) ? segment : undefined;
  } catch {
    return undefined;
  }
};

/** The readable segments of a multi-select text; broken ones are skipped. */
export const parseSegments = (text: string | null | undefined): unknown[][] =>
  (text || '').split('|').flatMap((piece) => {
    const segment = parseSegment(piece);
    return segment ? [segment] : [];
  });

/** One segment: the name alone, or the name with a list of its members. */
export const writeSegment = (name: string, members: readonly string[] = []): string =>
  JSON.stringify(members.length > 0 ? [name, members] : [name]);
