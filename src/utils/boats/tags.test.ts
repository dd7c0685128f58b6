/*
 * Checks which single tag a boat gets, for listings on cards and for liked boats, and the short
 * text of a price drop. The tables mostly pair competing attributes in one boat, so they settle
 * the order of precedence as well as each tag. Small builders make the attributes, and the clock
 * is frozen so that ages in days are exact.
 */
import { getLikedBoatTag, getPriceDrop, getTag } from './tags';
import type { ListingAttribute } from './types';

const now = new Date('2026-06-20T12:00:00Z');
/**
 * Counts back from the frozen time and not from the real one, so published(14) is 14 whole days
 * old on every run.
 */
const daysAgo = (days: number) => new Date(now.getTime() - days * 86_400_000).toISOString();

const status = (value: string): ListingAttribute => ({ key: 'status', properties: { value } });
const discount = (amount: string): ListingAttribute => ({
  key: 'discount',
  properties: { amount },
});
const added = (value: unknown): ListingAttribute => ({
  key: 'recentlyAdded',
  properties: { value },
});
const published = (days: number): ListingAttribute => ({
  key: 'publishedDate',
  properties: { value: daysAgo(days) },
});

// The clock has to stand at the same moment that daysAgo counts from; otherwise the cases at 14
// and 15 days would change with the day of the run.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

// Each row with several attributes shows which one wins, wherever it stands in the list. The flag
// must be the boolean true, so added('true') loses to the discount. 14 days still count as recent
// and 15 do not.
test.each([
  ['Featured', { sponsored: true, status: 'pending-sale' }],
  ['Sale Pending', { status: 'pending-sale' }],
  ['Sale Pending', { attributes: [discount('$2,000'), status('PENDING')] }],
  ['Sale Pending', { attributes: [status('Pending-Sale')] }],
  ['Sale Pending', { attributes: [status('active'), status('PENDING')] }],
  ['Recently Added', { attributes: [discount('$2,000'), added(true)] }],
  ['Price Drop: 950', { attributes: [discount('$950')] }],
  ['Price Drop: 2k', { attributes: [discount('$2,000'), added('true'), published(1)] }],
  ['Recently Added', { attributes: [discount('call'), published(14)] }],
  [undefined, { attributes: [published(15)] }],
  [undefined, { attributes: [{ key: 'publishedDate', properties: { value: 'soon' } }] }],
  [undefined, {}],
])('%s: %j', (tag, listing) => {
  expect(getTag(listing)).toBe(tag);
});

const attribute = (key: string, properties?: object) => ({ key, properties });
/**
 * Takes any type, because the cases need numbers, texts and a second figure in value.
 */
const likedDiscount = (amount: unknown, value?: unknown) =>
  attribute('discount', { amount, value });

// Here numbers are in cents and texts in dollars: 200_000 reads 2k and '$950' reads 950. Tenths
// are cut off and not rounded, so 1,999 gives 1.9k and 1,050 gives 1k. An amount of 0 gives way to
// value, but only if that is a number. 'pending-trade' counts as the boat's own status, not as an
// attribute.
test.each([
  ['Sale Pending', { status: 'pending-trade' }],
  [
    'Sale Pending',
    { mobileAttributes: [likedDiscount('$950'), attribute('status', { value: 'PENDING' })] },
  ],
  [undefined, { mobileAttributes: [attribute('status', { value: 'pending-trade' })] }],
  [
    'Recently Added',
    { mobileAttributes: [likedDiscount('$950'), attribute('recentlyAdded', { value: true })] },
  ],
  [undefined, { mobileAttributes: [attribute('recentlyAdded', { value: 'true' })] }],
  ['Price Drop: 2k', { mobileAttributes: [likedDiscount(200_000)] }],
  ['Price Drop: 1.9k', { mobileAttributes: [likedDiscount('-$1,999')] }],
  ['Price Drop: 1k', { mobileAttributes: [likedDiscount('$1,050')] }],
  ['Price Drop: 950', { mobileAttributes: [likedDiscount('$950')] }],
  ['Price Drop: 25', { mobileAttributes: [likedDiscount(0, 2500)] }],
  [undefined, { mobileAttributes: [likedDiscount(0, '2500')] }],
  [undefined, { mobileAttributes: [likedDiscount('call us')] }],
  [undefined, { mobileAttributes: [attribute('discount')] }],
  [undefined, {}],
])('a liked boat, %s: %j', (tag, boat) => {
  // The cast lets rows through whose loose shapes the parameter type may not accept.
  expect(getLikedBoatTag(boat as Parameters<typeof getLikedBoatTag>[0])).toBe(tag);
});

test('a new price is the first thing that a liked boat tells', () => {
  // The second argument outranks even a pending sale, and the tag then carries no amount.
  expect(getLikedBoatTag({ status: 'pending-sale' }, true)).toBe('Price Drop');
});

test.each([
  ['1.5k', '$1,500'],
  ['2k', 2000],
  ['950', 950],
  ['', 'abc'],
  ['', '$0'],
  ['', ''],
])('a price drop reads %j for %j', (text, amount) => {
  // Unlike getTag, this gives the bare amount without a label, and an empty text instead of
  // undefined.
  expect(getPriceDrop({ attributes: [{ key: 'discount', properties: { amount } }] })).toBe(text);
});

test('a listing without a readable discount has no price drop', () => {
  expect(getPriceDrop({})).toBe('');
  expect(getPriceDrop({ attributes: [{ key: 'discount' }] })).toBe('');
});
