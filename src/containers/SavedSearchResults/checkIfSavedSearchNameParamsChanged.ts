import isEqual from 'fast-deep-equal';

import type { ShownSavedSearch } from '@/store/slices/search';

/** Ignored in the comparison: these fields change with the device's position or the date. */
const UNSTEADY_FIELDS = new Set(['lat', 'lon', 'priceRevisedSince']);

const chosen = (query: ShownSavedSearch['query']) =>
  Object.fromEntries(
    Object.entries(query).filter(([field, value]) => value && !UNSTEADY_FIELDS.has(field)),
  );

/** Whether the name or the filters differ between two versions of a saved search. */
export const checkIfSavedSearchNameParamsChanged = (
  before: ShownSavedSearch,
  now: ShownSavedSearch,
): boolean =>
  before.name !== now.name ||
  !isEqual(before.bodyParams, now.bodyParams) ||
  !isEqual(chosen(before.query), chosen(now.query));
