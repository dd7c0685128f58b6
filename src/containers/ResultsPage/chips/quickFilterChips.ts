/*
 * Builds the chips that open the common filters, in a fixed order and whether or not they are set.
 * Raw bounds go through rangeOf into one range text, which the title functions then split again.
 * Two chips depend on others: location gives way to a city, and price leaves the price drop out
 * when that has its own chip.
 */
import { isValidRangeValue } from '@/containers/Filters/state/resolveFilterState';
import { capitalize } from '@/shared/lib/capitalize';
import { BOTTOM_TAB_TYPE } from '@/utils/search/chipIds';
import { buildRange } from '@/utils/search/ranges';

import { hasPriceDropChip, textOf, type ChipContext } from './chipContext';
import type { FilterChip } from './types';
import * as titles from '.';

/**
 * Replaces an invalid bound by an empty text before joining, so one bad bound does not spoil the
 * other.
 */
const rangeOf = (min: unknown, max: unknown): string =>
  buildRange({
    min: isValidRangeValue(min) ? min : '',
    max: isValidRangeValue(max) ? max : '',
  });

/** The filters with a sheet: always there, set or not. */
export const quickFilterChips = (context: ChipContext): FilterChip[] => {
  const { search, active, units } = context;
  const { queryParams } = search;
  const zip = textOf(search, 'zip');
  const price = rangeOf(queryParams.priceMin, queryParams.priceMax);
  // If the price drop has its own chip, the price chip must not report it too: it gets no drop
  // date for its title and counts as active only when there is a price range.
  const isPriceDropApart = hasPriceDropChip(context);
  const location: FilterChip = {
    id: BOTTOM_TAB_TYPE.LOCATION,
    title: titles.generateLocationTitle({
      useCurrentLocation: search.useCurrentLocation === true,
      zip,
      distance: textOf(search, 'distance'),
      distanceUnit: units.distance,
      isLocationActive: active.isLocationActive,
    }),
    active: active.isLocationActive,
  };
  // The location chip is left out only for an active city without a zip; filterChips hides the
  // city chip in the opposite case.
  return [
    ...(active.isCityActive && !zip ? [] : [location]),
    {
      id: BOTTOM_TAB_TYPE.CONDITION,
      title: active.isConditionActive ? capitalize(textOf(search, 'condition')) : 'Condition',
      active: active.isConditionActive,
    },
    {
      id: BOTTOM_TAB_TYPE.LENGTH,
      title: titles.generateLengthTitle(
        rangeOf(queryParams.lengthMin, queryParams.lengthMax),
        units.length,
      ),
      active: active.isLengthActive,
    },
    {
      id: BOTTOM_TAB_TYPE.YEAR,
      title: titles.generateYearTitle(rangeOf(queryParams.yearMin, queryParams.yearMax)),
      active: active.isYearActive,
    },
    {
      id: BOTTOM_TAB_TYPE.PRICE,
      title: titles.generatePriceTitle(
        price,
        isPriceDropApart ? '' : textOf(search, 'priceRevisedSince'),
      ),
      active: active.isPriceActive && (!isPriceDropApart || price !== ''),
    },
    {
      id: BOTTOM_TAB_TYPE.SELLER_TYPE,
      title: titles.generateSellerTypeTitle(
        textOf(search, 'sellerType'),
        active.isSellerTypeActive,
      ),
      active: active.isSellerTypeActive,
    },
  ];
};
