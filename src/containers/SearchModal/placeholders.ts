/**
 * Placeholder texts for the search field, one naming type and make, the other inviting free
 * wording.
 */
export const SEARCH_PLACEHOLDER_DEFAULT = 'Search by type or make';
export const SEARCH_PLACEHOLDER_NLP = 'Search boats by any detail…';
