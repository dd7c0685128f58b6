import { resolveSavedSearchEntry } from '@/utils/search/savedSearchCriteria';
import type { SearchEntry } from '@/utils/search/searchCriteria';

export type CriterionRow = { key: string; label: string; value: string };

const MOST_PRIMARY_ROWS = 3;

/** The rows that a card shows at once, and those that it keeps folded away. */
export const formatSavedSearchFilters = (
  entries: readonly SearchEntry[],
): { primaryFields: CriterionRow[]; additionalFields: CriterionRow[] } => {
  const rows = entries.flatMap(([key, value]) => {
    const criterion = resolveSavedSearchEntry(key, value);
    return criterion ? [{ key, ...criterion }] : [];
  });
  return {
    primaryFields: rows.slice(0, MOST_PRIMARY_ROWS),
    additionalFields: rows.slice(MOST_PRIMARY_ROWS),
  };
};

/** "Mar 05 2024", in the device's time zone; empty for what is no date. */
export const formatSavedDate = (savedDate: string | number | undefined): string => {
  const date = new Date(savedDate ?? NaN);
  return Number.isNaN(date.getTime()) ? '' : date.toString().slice(4, 15);
};
