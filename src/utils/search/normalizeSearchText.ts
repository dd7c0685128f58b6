const PLAIN = /^[a-z0-9\s-]*$/;

/** Lower case without accents and signs; letters, digits, blanks and hyphens remain. */
export const fold = (text: string): string => {
  const lower = text.toLowerCase();
  if (PLAIN.test(lower)) return lower;
  return lower.normalize('NFD').replace(/[^a-z0-9\s-]/g, '');
};

export const normalizeSearchText = (
  text: string | null | undefined,
): { display: string; search: string } => ({ display: text || '', search: fold(text || '') });
