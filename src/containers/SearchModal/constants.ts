export const HOME_SEARCH_OPTIONS = {
  MAKE: 'make',
  TYPE_CLASS: 'typeclass',
  SUGGESTED: 'suggested',
} as const;

export const OPTION_TYPE = {
  TYPE_AHEAD_OPTION: 'typeAheadOption',
  SUGGESTION_OPTION: 'suggestionOption',
} as const;
export type OptionType = (typeof OPTION_TYPE)[keyof typeof OPTION_TYPE];

export const HEADINGS = {
  POPULAR_SEARCHES: 'Popular Searches',
  POPULAR_BRANDS: 'Popular Brands',
  TYPE_CLASS: 'Type/Class',
  SAVED_SEARCHES: 'Recently Saved Searches',
} as const;

/** The class of all personal watercraft; it has a row of its own among the whole types. */
export const ALL_PWCS = 'power-pwc';

/** Width of the back button's slot, and how long it takes to change. */
export const BACK_BUTTON_ANIMATION = { END_WIDTH: 40, START_WIDTH: 10, DURATION: 300 } as const;
export const FADE_ANIMATION_DURATION = 150;

/** Shorter texts are no search in plain words. */
export const MIN_NLP_INPUT_LENGTH = 3;
