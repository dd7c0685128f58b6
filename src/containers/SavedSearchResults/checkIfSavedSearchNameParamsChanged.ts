import isEqual from 'fast-deep-equal';

import type { ShownSavedSearch } from '@/store/slices/search';

/** They change by themselves: with the device's place, and with the day. */
const UNSTEADY_FIELDS = new Set(['lat', 'lon', 'priceRevisedSince']);

const chosen = (query: ShownSavedSearch['query']) =>
  Object.fromEntries(
    Object.entries(query).filter(([field, value]) => value && !UNSTEADY_FIELDS.has(field)),
  );

/** Whether somebody has changed the search since. */
export const checkIfSavedSearchNameParamsChanged = (
  before: ShownSavedSearch,
  now: ShownSavedSearch,
): boolean =>
  before.name !== now.name ||
  !isEqual(before.bodyParams, now.bodyParams) ||
  !isEqual(chosen(before.query), chosen(now.query));
