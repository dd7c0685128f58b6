import type { SearchApiQuery } from '@/utils/search/searchRequest';

/** A search to be saved, flat: ranges as one text, nothing that is empty. */
export type SavedSearchOptions = Record<string, string | number | boolean>;

const isFilled = (value: unknown): value is string | number | boolean =>
  value !== '' && ['string', 'number', 'boolean'].includes(typeof value);

/** Converts a search's query for saving: drops the currency and all empty values. */
export const toSavedSearchOptions = ({
  currency: _currency,
  ...query
}: SearchApiQuery): SavedSearchOptions =>
  Object.fromEntries(
    Object.entries(query).flatMap(([key, value]) => {
      if (!isFilled(value)) return [];
      // Requests escape "&" as "%26"; a saved search stores it unescaped.
      return [[key, typeof value === 'string' ? value.replaceAll('%26', '&') : value]];
    }),
  );
