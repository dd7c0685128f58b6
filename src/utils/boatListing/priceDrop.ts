/*
 * Turns a listing's discount attribute into short text with the helpers that getTag uses too;
 * whatever cannot be read gives an empty text.
 */
import { ATTRIBUTE_KEYS } from '@/shared/constants';

import { loggers } from '../logging';

import { formatPriceDifference, getPriceDifference } from './tags';
import type { ListingAttribute } from './types';

/** By how much the price went down, as short text: "1.5k". */
export const getPriceDrop = ({ attributes }: { attributes?: readonly ListingAttribute[] }) => {
  try {
    const discount = attributes?.find(({ key }) => key === ATTRIBUTE_KEYS.DISCOUNT);
    if (!discount) return '';
    const { amount } = discount.properties as { amount?: number | string };
    const difference = amount ? getPriceDifference(amount) : 0;
    // Zero and NaN are both falsy, so '$0' and 'abc' end here as empty text.
    return difference ? formatPriceDifference(difference) : '';
  } catch (error) {
    loggers.utils.error('Error getting price drop:', error);
    return '';
  }
};
