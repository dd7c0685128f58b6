/*
 * Turns a boat into the records that lists show: a card for general lists and a differently nested
 * record for liked boats. Both take their names from namesOf and their labels from
 * createAttributes, which compares the boat with the given moment. Each record carries the same
 * attributes array under two keys, so a change through one shows in the other.
 */
import { daysSince } from './dates.ts';
import type { Boat } from './types.ts';
import { lengthIn } from './units.ts';

/**
 * Both limits are inclusive: a boat of 5 days gets both labels, one of 20 days just the date, and
 * one of 31 days neither.
 */
const JUST_LISTED_DAYS = 7;
const PUBLISHED_DATE_DAYS = 30;

export type Attribute = { key: string; properties: Record<string, unknown> };

export type Card = ReturnType<typeof createCard>;

/** How every answer names a boat. */
export const namesOf = ({ id, make, model, year, boatClass }: Boat) => ({
  id,
  make,
  model,
  year,
  class: boatClass,
});

/** The record of every list but the liked boats. */
export function createCard(boat: Boat, now: Date, unit = 'ft') {
  // The price goes out twice: 45000 becomes the text "$45,000" and the number 45000000 with a
  // multiplier of 1000. Without a price the number is undefined and the text asks for a request.
  const attributes = createAttributes(boat, now);
  return {
    ...namesOf(boat),
    length: `${lengthIn(boat.lengthFt, unit)} ${unit}`,
    img: boat.photos[0],
    media: boat.photos.slice(0, 1).map((uri) => ({ mediaType: 'image', uri })),
    price: priceText(boat),
    priceAsNumber:
      boat.price === undefined
        ? undefined
        : { value: boat.price * 1000, multiplier: 1000, currency: 'USD', symbol: '$' },
    location: boat.place ? `${boat.place.city}, ${boat.place.state}` : 'US',
    broker: boat.seller.name,
    ownerId: boat.seller.id,
    phone: boat.phone,
    status: 'active',
    attributes,
    mobileAttributes: attributes,
  };
}

/** The record of the liked boats, which has a form of its own. */
export function createLikedRecord(boat: Boat, now: Date) {
  const attributes = createAttributes(boat, now);
  // A missing price is sent as 0 together with hidden, so the amount means something only when
  // hidden is false.
  const amount = { USD: boat.price ?? 0 };
  return {
    ...namesOf(boat),
    status: 'active',
    specifications: {
      dimensions: {
        lengths: { nominal: { ft: boat.lengthFt, m: lengthIn(boat.lengthFt, 'm') } },
      },
    },
    media: boat.photos
      .slice(0, 1)
      .map((url) => ({ mediaType: 'image', original: { url }, url, uri: url })),
    price: { hidden: boat.price === undefined, type: { amount, baseAmount: amount } },
    location: {
      address: { city: boat.place?.city, state: boat.place?.state, country: 'US' },
    },
    owner: { id: boat.seller.id, name: boat.seller.name },
    contact: { phone: boat.phone },
    attributes,
    mobileAttributes: attributes,
  };
}

function createAttributes(boat: Boat, now: Date): Attribute[] {
  const attributes: Attribute[] = [];
  const add = (key: string, properties: Attribute['properties']) =>
    attributes.push({ key, properties });
  // Whole days since midnight UTC of the day of publishing.
  const age = daysSince(boat.published, now);
  const { kind, profile } = boat.seller;

  // A seller who is not private is named here only if there is a profile, so a dealer without one
  // adds no label.
  if (kind === 'private-seller' || profile) add('boatSeller', { type: kind });
  if (boat.priceDrop) add('discount', { amount: dollars(boat.priceDrop.amount) });
  if (boat.status === 'pending') add('status', { value: 'PENDING' });
  if (age <= JUST_LISTED_DAYS) add('recentlyAdded', { value: true });
  if (age <= PUBLISHED_DATE_DAYS) add('publishedDate', { value: boat.published });
  return attributes;
}

export function priceText(boat: Boat): string {
  // Tests for undefined rather than falsiness, so a price of 0 shows as "$0".
  return boat.price === undefined ? 'Request a Price' : dollars(boat.price);
}

function dollars(amount: number): string {
  return `$${amount.toLocaleString('en-US')}`;
}
