import type { SearchApiQuery } from '@/utils/search/searchRequest';

/** A search to be saved, flat: ranges as one text, nothing that is empty. */
export type SavedSearchOptions = Record<string, string | number | boolean>;

const isFilled = (value: unknown): value is string | number | boolean =>
  value !== '' && ['string', 'number', 'boolean'].includes(typeof value);

/** What is saved is what was searched: from the query of a search, all but the app's currency. */
export const toSavedSearchOptions = ({
  currency: _currency,
  ...query
}: SearchApiQuery): SavedSearchOptions =>
  Object.fromEntries(
    Object.entries(query).flatMap(([key, value]) => {
      if (!isFilled(value)) return [];
      // Requests write "&" in their own way; a saved search holds the name itself.
      return [[key, typeof value === 'string' ? value.replaceAll('%26', '&') : value]];
    }),
  );
