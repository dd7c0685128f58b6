/**
 * Names the card sizes and the kinds of empty state, with the texts for each kind. Because of "as
 * const" the types below are unions of the literal values, such as 'SMALL' | 'LARGE'.
 */
export const CARD_TYPE = { SMALL: 'SMALL', LARGE: 'LARGE' } as const;
export type CardType = (typeof CARD_TYPE)[keyof typeof CARD_TYPE];

/** The kinds of empty state. */
export const TYPES = { SEARCH: 'search', LIKES: 'likes', INBOX: 'inbox' } as const;
export type EmptyType = (typeof TYPES)[keyof typeof TYPES];

/**
 * Keyed by the values of TYPES, so a new kind needs its texts here.
 */
export const TEXT_CONTENT = {
  [TYPES.SEARCH]: {
    title: 'No Saved Searches Yet',
    message: "You haven't saved any searches yet.\nThat's easy to fix.",
    cta: 'Create a Custom Search',
  },
  [TYPES.LIKES]: {
    title: 'No Saved Boats Yet',
    message: "You haven't liked any boats yet.\nThat's easy to fix.",
    cta: 'Start a New Search',
  },
  [TYPES.INBOX]: {
    title: 'No Messages Yet',
    message: "You haven't received any messages yet.\nCheck back later!",
    cta: 'Browse Boats',
  },
} as const;

export const UNNAMED = 'UNNAMED';
