const WORDS = /\p{Lu}+(?!\p{Ll})|\p{Lu}?\p{Ll}+|\p{Nd}+/gu;

/** "Go to Play Store" gives "go_to_play_store": the form of test ids made from a text. */
export const snakeCase = (text: string): string =>
  (text.replace(/['’]/g, '').match(WORDS) ?? []).join('_').toLowerCase();
