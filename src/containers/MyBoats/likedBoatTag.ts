import { ATTRIBUTE_KEYS, BOAT_STATUS, CARD_TAGS } from '@/utils/boats/tags';
import type { ListingSummary } from '@/utils/boats/types';

const PENDING: readonly unknown[] = [BOAT_STATUS.PENDING_SALE, BOAT_STATUS.PENDING_TRADE];
const PENDING_ATTRIBUTE: readonly unknown[] = [BOAT_STATUS.PENDING_SALE, BOAT_STATUS.PENDING];

/** In dollars: a number is cents, a text such as "-$1,500" dollars. */
const getPriceDifference = (amount: unknown): number =>
  Math.abs(typeof amount === 'number' ? amount / 100 : Number(String(amount).replace(/[$,]/g, '')));

/** 950, 1.5k, 2k: never more than the price has really fallen. */
const formatPriceDifference = (difference: number): string =>
  difference >= 1000 ? `${Math.floor(difference / 100) / 10}k` : String(difference);

/** What has become of a boat since the user liked it. */
export const getTag = ({
  status,
  mobileAttributes = [],
}: Pick<ListingSummary, 'status' | 'mobileAttributes'>): string | undefined => {
  const propertiesOf = (name: string) =>
    mobileAttributes.find(({ key }) => key === name)?.properties;

  if (
    PENDING.includes(status) ||
    PENDING_ATTRIBUTE.includes(propertiesOf(ATTRIBUTE_KEYS.STATUS)?.value)
  ) {
    return CARD_TAGS.SALE_PENDING;
  }
  if (propertiesOf(ATTRIBUTE_KEYS.RECENTLY_ADDED)?.value === true) return CARD_TAGS.RECENTLY_ADDED;

  const { amount, value } = propertiesOf(ATTRIBUTE_KEYS.DISCOUNT) ?? {};
  const difference = getPriceDifference(amount || (typeof value === 'number' ? value : 0));
  return difference > 0
    ? `${CARD_TAGS.PRICE_DROP}: ${formatPriceDifference(difference)}`
    : undefined;
};
