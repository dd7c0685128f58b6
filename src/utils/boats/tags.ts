/*
 * Chooses the one tag a boat shows and words its price drop. getTag and getLikedBoatTag test their
 * cases in turn and return at the first that fits, so the order of the checks is the order of
 * precedence. Both look up entries in a list of attributes by key, but getTag is given attributes
 * and getLikedBoatTag mobileAttributes. getPriceDrop reads the discount alone and answers with an
 * empty string where the tags give undefined.
 */
import { loggers } from '../logging';

import { formatPriceDifference } from './prices';
import type { ListingAttribute, ListingSummary } from './types';

export const CARD_TAGS = {
  FEATURED: 'Featured',
  SALE_PENDING: 'Sale Pending',
  PRICE_DROP: 'Price Drop',
  RECENTLY_ADDED: 'Recently Added',
  IN_STOCK: 'In Stock',
  AVAILABLE_SOON: 'Available Soon',
  IN_TRANSIT: 'In Transit',
} as const;

/** Keys of the listing attributes that tags and badges read. */
export const ATTRIBUTE_KEYS = {
  DISCOUNT: 'discount',
  PUBLISHED_DATE: 'publishedDate',
  STATUS: 'status',
  BOAT_SELLER: 'boatSeller',
  RECENTLY_ADDED: 'recentlyAdded',
} as const;

/** Status values that mean a pending sale. */
export const BOAT_STATUS = {
  PENDING_SALE: 'pending-sale',
  PENDING_TRADE: 'pending-trade',
  PENDING: 'PENDING',
} as const;

/**
 * Inclusive: a boat published 14 days and 23 hours ago still counts, since wholeDaysSince rounds
 * down to 14.
 */
const RECENTLY_ADDED_DAYS_THRESHOLD = 14;
const DAY = 24 * 60 * 60 * 1000;

/**
 * A date that cannot be parsed gives NaN, which fails the comparison in getTag, so no tag comes of
 * it.
 */
const wholeDaysSince = (date: unknown) =>
  Math.floor((Date.now() - new Date(String(date)).getTime()) / DAY);

/**
 * The first attribute with the key wins. A missing list, key or properties object all give
 * undefined, so callers go on with "?.".
 */
const propertiesOf = (attributes: readonly ListingAttribute[] | undefined, name: string) =>
  attributes?.find(({ key }) => key === name)?.properties;

/** The attribute's letter case varies. */
const isMarkedPending = (attributes: readonly ListingAttribute[] | undefined) =>
  attributes?.some(({ key, properties }) => {
    // A missing value turns into the text "undefined", which matches neither status. A pending
    // trade is not looked for here; getLikedBoatTag finds it in the status field.
    const status = String(properties?.value).toLowerCase();
    return (
      key === ATTRIBUTE_KEYS.STATUS &&
      [BOAT_STATUS.PENDING_SALE, BOAT_STATUS.PENDING].some((one) => one.toLowerCase() === status)
    );
  });

/**
 * "$1,500" becomes 1500; text with other words in it becomes NaN, which the callers have to rule
 * out.
 */
const toNumber = (amount: unknown) => Number(String(amount).replace(/[$,]/g, ''));

/** The one tag a boat among results shows, if any. */
export function getTag({
  sponsored,
  status,
  attributes,
}: Pick<ListingSummary, 'sponsored' | 'status' | 'attributes'>) {
  if (sponsored) return CARD_TAGS.FEATURED;

  // The status field must match exactly, while the attribute may be in capitals or small letters.
  if (status === BOAT_STATUS.PENDING_SALE || isMarkedPending(attributes))
    return CARD_TAGS.SALE_PENDING;

  if (propertiesOf(attributes, ATTRIBUTE_KEYS.RECENTLY_ADDED)?.value === true) {
    return CARD_TAGS.RECENTLY_ADDED;
  }

  const discount = propertiesOf(attributes, ATTRIBUTE_KEYS.DISCOUNT)?.amount;
  // A missing or zero amount becomes NaN too, so it falls through to the publishing date instead
  // of showing a drop of nothing.
  const difference = discount ? toNumber(discount) : NaN;
  if (!Number.isNaN(difference)) {
    return `${CARD_TAGS.PRICE_DROP}: ${formatPriceDifference(difference)}`;
  }

  const published = propertiesOf(attributes, ATTRIBUTE_KEYS.PUBLISHED_DATE)?.value;
  // Reached only without a usable discount: a price drop goes before a recent date, but after the
  // recentlyAdded flag above.
  if (published && wholeDaysSince(published) <= RECENTLY_ADDED_DAYS_THRESHOLD) {
    return CARD_TAGS.RECENTLY_ADDED;
  }
  return undefined;
}

/** 950, 1.5k, 2k: never more than the price has really fallen. */
const formatDropSinceLiked = (difference: number) =>
  difference >= 1000 ? `${Math.floor(difference / 100) / 10}k` : String(difference);

/** A liked boat's tag. A discount given as a number is in cents, one given as text in dollars. */
export function getLikedBoatTag(
  { status, mobileAttributes }: Pick<ListingSummary, 'status' | 'mobileAttributes'>,
  hasNewPrice = false,
) {
  // Here a new price outranks even a pending sale, and the tag carries no amount.
  if (hasNewPrice) return CARD_TAGS.PRICE_DROP;
  const { PENDING_SALE, PENDING_TRADE } = BOAT_STATUS;
  if (status === PENDING_SALE || status === PENDING_TRADE || isMarkedPending(mobileAttributes)) {
    return CARD_TAGS.SALE_PENDING;
  }
  if (propertiesOf(mobileAttributes, ATTRIBUTE_KEYS.RECENTLY_ADDED)?.value === true) {
    return CARD_TAGS.RECENTLY_ADDED;
  }
  const { amount, value } = propertiesOf(mobileAttributes, ATTRIBUTE_KEYS.DISCOUNT) ?? {};
  // A missing or zero amount gives way to value, but only if that is a number; text in value is
  // ignored.
  const change = amount || (typeof value === 'number' ? value : 0);
  // The number 150000 and the text "$1,500" both end as 1500 and read "1.5k". The sign is dropped,
  // and NaN from unreadable text fails the test below, so no tag appears.
  const difference = Math.abs(typeof change === 'number' ? change / 100 : toNumber(change));
  return difference > 0
    ? `${CARD_TAGS.PRICE_DROP}: ${formatDropSinceLiked(difference)}`
    : undefined;
}

/** By how much the price went down, as short text: "1.5k". */
export const getPriceDrop = (
  { attributes }: { attributes?: readonly ListingAttribute[] },
  format: (amount: number) => string = formatPriceDifference,
) => {
  try {
    const discount = attributes?.find(({ key }) => key === ATTRIBUTE_KEYS.DISCOUNT);
    if (!discount) return '';
    // The cast hides that properties may be missing. Destructuring undefined then throws, and the
    // catch turns that into a log entry and an empty string.
    const { amount } = discount.properties as { amount?: number | string };
    const difference = amount ? toNumber(amount) : 0;
    // Zero and NaN are both falsy, so format is called with neither.
    return difference ? format(difference) : '';
  } catch (error) {
    loggers.utils.error('Error getting price drop:', error);
    return '';
  }
};
