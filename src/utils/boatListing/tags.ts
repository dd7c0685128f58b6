/*
 * Picks a card's tag by trying the candidates in a fixed order and returning at the first that
 * fits. Featured beats a pending sale, which beats the recently added flag, a price drop and,
 * last, a recent publishing date. The price helpers also serve getPriceDrop, so both shorten an
 * amount alike.
 */
import {
  ATTRIBUTE_KEYS,
  BOAT_STATUS,
  CARD_TAGS,
  RECENTLY_ADDED_DAYS_THRESHOLD,
} from '@/shared/constants';
import type { ListingSummary } from './types';

const DAY = 24 * 60 * 60 * 1000;

/**
 * An unreadable date gives NaN, which fails the comparison in getTag, so it earns no tag.
 */
const wholeDaysSince = (date: unknown) =>
  Math.floor((Date.now() - new Date(String(date)).getTime()) / DAY);

export const getPriceDifference = (amount: number | string) =>
  Number(String(amount).replace(/[$,]/g, ''));

/** 950, 1.5k, 2k */
export function formatPriceDifference(difference: number) {
  // Negated so that NaN leaves here too; 1250 goes on through 12.5 and 13 to "1.3k".
  if (!(difference >= 1000)) return String(difference);
  const isWhole = difference % 1000 === 0;
  return `${isWhole ? difference / 1000 : (Math.round(difference / 100) / 10).toFixed(1)}k`;
}

/** The one tag a card shows, if any. */
export function getTag({
  sponsored,
  status,
  attributes,
}: Pick<ListingSummary, 'sponsored' | 'status' | 'attributes'>) {
  const propertiesOf = (key: string) => attributes?.find((one) => one.key === key)?.properties;

  if (sponsored) return CARD_TAGS.FEATURED;

  const isPending = attributes?.some(
    ({ key, properties }) =>
      key === ATTRIBUTE_KEYS.STATUS &&
      (properties?.value === BOAT_STATUS.PENDING || properties?.value === BOAT_STATUS.PENDING_SALE),
  );
  if (isPending || status === BOAT_STATUS.PENDING_SALE) return CARD_TAGS.SALE_PENDING;

  if (propertiesOf(ATTRIBUTE_KEYS.RECENTLY_ADDED)?.value === true) return CARD_TAGS.RECENTLY_ADDED;

  const discount = propertiesOf(ATTRIBUTE_KEYS.DISCOUNT)?.amount;
  // NaN stands for no readable discount: a text such as "call" falls through to the publishing
  // date.
  const difference = discount ? getPriceDifference(discount) : NaN;
  if (!Number.isNaN(difference)) {
    return `${CARD_TAGS.PRICE_DROP}: ${formatPriceDifference(difference)}`;
  }

  const published = propertiesOf(ATTRIBUTE_KEYS.PUBLISHED_DATE)?.value;
  if (published && wholeDaysSince(published) <= RECENTLY_ADDED_DAYS_THRESHOLD) {
    return CARD_TAGS.RECENTLY_ADDED;
  }
  return undefined;
}
