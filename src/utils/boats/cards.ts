/*
 * Turns listing records of the backend into the flat records that cards show. normalizeResult
 * picks and words the fields synchronously; normalizeResultsAsync does this for a whole list, adds
 * a numeric price where there is one and passes it to formatBoatMonthlyPrice for the estimated
 * payment. Each record is handled on its own, so a broken one does not hold back its neighbours.
 */
import { CurrencySymbols, DEFAULT_CURRENCY } from '@/constants/units';
import { crashReports } from '@/platform/crashReports';

import type {
  ListingApiRecord,
  ListingMedia,
  ListingPrice,
  ListingSummary,
  PriceAsNumber,
} from './types';
import { formatBoatMonthlyPrice, getPrice } from './prices';
import { getLocation } from './texts';
import { IMAGE_SIZES, isPhoto, normalizeBoatImageUrl } from '../images';

interface ListingOptions {
  /** Code of the user's length unit. */
  length: string;
}

interface PricedListingOptions extends ListingOptions {
  /** Financing rate in percent; empty while unknown. */
  rate: string;
}

/** The most boats a carousel of the details screens shows. */
export const MAX_BOATS = 10;

/**
 * Numeric prices are kept as value and multiplier: $98,500 becomes 98500000 with 1000, and
 * dividing the two gives the dollars back.
 */
const PRICE_MULTIPLIER = 1000;

/**
 * The first photo wins, whatever other media stand before it; without a photo the result is
 * undefined.
 */
function cardPicture(media?: readonly ListingMedia[] | null) {
  const photo = media?.find(isPhoto);
  return photo && normalizeBoatImageUrl(photo.original?.url ?? photo.uri, IMAGE_SIZES.LIST_ITEM);
}

function readPriceAsNumber(price?: ListingPrice | null): PriceAsNumber | undefined {
  const dollars = Number(price?.type?.amount?.USD ?? price?.type?.baseAmount?.USD);
  // A missing amount has become NaN by now, so it leaves here together with zero and hidden
  // prices, and no payment is worked out.
  if (price?.hidden || !dollars) return undefined;
  return {
    value: dollars * PRICE_MULTIPLIER,
    multiplier: PRICE_MULTIPLIER,
    currency: DEFAULT_CURRENCY,
    symbol: CurrencySymbols[DEFAULT_CURRENCY],
  };
}

/** The card's record of a listing, without figures that have to be worked out. */
export const normalizeResult =
  ({ length }: ListingOptions) =>
  (record: ListingApiRecord): ListingSummary => {
    // The unit code doubles as the key: "m" reads 9.75 from { ft: 32, m: 9.75 }.
    const nominal = record.specifications?.dimensions?.lengths?.nominal?.[length];
    return {
      id: record.id,
      make: record.make,
      model: record.model,
      year: record.year,
      class: record.class,
      length: nominal == null ? '' : `${nominal} ${length}`,
      img: cardPicture(record.media),
      media: record.media,
      price: getPrice(record.price),
      location: record.location && getLocation(record.location.address),
      broker: record.owner?.name,
      attributes: record.attributes ?? [],
      mobileAttributes: record.mobileAttributes ?? [],
      status: record.status,
      phone: record.contact?.phone,
      ownerId: record.owner?.id,
    };
  };

/**
 * Has to be async: what normalizeResult throws on a broken record then becomes a rejection, which
 * the catch in normalizeResultsAsync can take.
 */
async function normalizeResultAsync(
  record: ListingApiRecord,
  { length, rate }: PricedListingOptions,
): Promise<ListingSummary> {
  const summary = normalizeResult({ length })(record);
  const priceAsNumber = readPriceAsNumber(record.price);
  return priceAsNumber ? formatBoatMonthlyPrice({ ...summary, priceAsNumber }, rate) : summary;
}

/** In the order received. A record that cannot be read is reported and left out. */
export async function normalizeResultsAsync(
  records: readonly ListingApiRecord[],
  options: PricedListingOptions,
) {
  // Every promise catches its own error, since a single rejection would make Promise.all reject
  // the whole list.
  const summaries = await Promise.all(
    records.map((record) =>
      normalizeResultAsync(record, options).catch((error: unknown) => {
        crashReports.recordError(error, 'normalizeResultsAsync');
        return undefined;
      }),
    ),
  );
  return summaries.filter((summary) => summary !== undefined);
}
