/*
 * Supplies the results page with the titles of its bottom sheets and with query parameters freed
 * of the city.
 */
import { BOTTOM_TAB_TYPE, type BottomTabType } from './search/chipIds';

/**
 * `Partial` lets a tab go without a title; `getBottomTabTitle` then gives empty text, as it does
 * without a sheet.
 */
const BOTTOM_TAB_TITLES: Partial<Record<BottomTabType, string>> = {
  [BOTTOM_TAB_TYPE.SORT]: 'Sort By',
  [BOTTOM_TAB_TYPE.SAVE_SEARCH]: 'Save My Search',
  [BOTTOM_TAB_TYPE.LOCATION]: 'Location',
  [BOTTOM_TAB_TYPE.LENGTH]: 'Length',
  [BOTTOM_TAB_TYPE.CONDITION]: 'Condition',
  [BOTTOM_TAB_TYPE.PRICE]: 'Price Range',
  [BOTTOM_TAB_TYPE.YEAR]: 'Year',
  [BOTTOM_TAB_TYPE.SELLER_TYPE]: 'Seller Type',
};

export const getBottomTabTitle = (sheet?: BottomTabType) =>
  (sheet && BOTTOM_TAB_TITLES[sheet]) ?? '';

/** The server searches by zip and distance; the city is only for show. */
export function cleanWebQueryParams<Params extends { city?: unknown }>(
  params: Params,
): Omit<Params, 'city'> {
  // `delete` works on a shallow copy, so the caller's object keeps its city.
  const rest = { ...params };
  delete rest.city;
  return rest;
}
