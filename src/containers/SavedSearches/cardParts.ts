import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import type { SavedSearchRecord } from '@/queries/savedSearches';
import { legacyColors } from '@/theme';
import { formatSavedSearchQuery } from '@/utils/search/savedSearchCriteria';
import { buildSearchParams } from '@/utils/search/savedSearchPath';
import type { SearchEntry } from '@/utils/search/searchCriteria';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

export type RunSavedSearch = (
  query: SearchQueryParams,
  search: SavedSearchRecord['search'] | undefined,
) => void;

export interface CardProps {
  search: SavedSearchRecord;
  distanceUnit: string;
  executeSearch: RunSavedSearch;
  /** The row in the list. */
  idx: number;
}

export const UNNAMED = 'UNNAMED';

export const linkColor = legacyColors.color.softAccent;

export const cardStyles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: legacyColors.border,
    borderRadius: 10,
    backgroundColor: legacyColors.card,
  },
  smallCard: { minHeight: 101, gap: 6 },
  headerTitle: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  title: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
  },
  criteria: { color: legacyColors.color.greyText, fontSize: 14, lineHeight: 20 },
  row: { flexDirection: 'row' },
  value: { flex: 1 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  footerItem: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  footerText: { color: linkColor, fontSize: 14, lineHeight: 20 },
});

/** A saved search as a search that can be run, and what it asks for. */
export const useFormatSavedSearchQuery = (
  { search }: Pick<SavedSearchRecord, 'search'>,
  distanceUnit: string,
): [query: SearchQueryParams, entries: SearchEntry[]] => {
  const path = search?.path ?? '';
  const bodyParams = search?.bodyParams;
  return useMemo(() => {
    const [params, entries] = formatSavedSearchQuery(path, distanceUnit, undefined, bodyParams);
    return [path ? buildSearchParams(params) : { ...DEFAULT_SEARCH_PARAMS }, entries];
  }, [path, bodyParams, distanceUnit]);
};
