/** Percent-encodes every character that a URI component need not hold as it is. */
export const percentEncode = (text: string): string =>
  // Half a surrogate pair has no encoding and would throw.
  encodeURIComponent(text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD')).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
