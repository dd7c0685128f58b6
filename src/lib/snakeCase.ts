const WORDS = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;

/** "Go to Play Store" gives "go_to_play_store": the form of test ids made from a text. */
export const snakeCase = (text: string): string =>
  (text.replace(/['’]/g, '').match(WORDS) ?? []).join('_').toLowerCase();
