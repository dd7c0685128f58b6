/*
 * Checks which tag a liked boat gets, as a table of expected text and boat. The rows fix the
 * priority of the tags, the accepted types and the rounding of price drops.
 */
import { getTag } from './likedBoatTag';

const attribute = (key: string, properties?: object) => ({ key, properties });
/**
 * `value` counts when `amount` is 0 or missing, and then only as a number: 2500 cents give 25, the
 * text '2500' gives no tag.
 */
const discount = (amount: unknown, value?: unknown) => attribute('discount', { amount, value });

// Thousands are cut to one decimal, not rounded: '-$1,999' becomes 1999, then 19 hundreds, then
// 1.9k. 'call us' becomes NaN, which is not above 0, so there is no tag.
test.each([
  ['Sale Pending', { status: 'pending-trade' }],
  [
    'Sale Pending',
    { mobileAttributes: [discount('$950'), attribute('status', { value: 'PENDING' })] },
  ],
  [undefined, { mobileAttributes: [attribute('status', { value: 'pending-trade' })] }],
  [
    'Recently Added',
    { mobileAttributes: [discount('$950'), attribute('recentlyAdded', { value: true })] },
  ],
  [undefined, { mobileAttributes: [attribute('recentlyAdded', { value: 'true' })] }],
  ['Price Drop: 2k', { mobileAttributes: [discount(200_000)] }],
  ['Price Drop: 1.9k', { mobileAttributes: [discount('-$1,999')] }],
  ['Price Drop: 1k', { mobileAttributes: [discount('$1,050')] }],
  ['Price Drop: 950', { mobileAttributes: [discount('$950')] }],
  ['Price Drop: 25', { mobileAttributes: [discount(0, 2500)] }],
  [undefined, { mobileAttributes: [discount(0, '2500')] }],
  [undefined, { mobileAttributes: [discount('call us')] }],
  [undefined, { mobileAttributes: [attribute('discount')] }],
  [undefined, {}],
])('%s: %j', (tag, boat) => {
  expect(getTag(boat as Parameters<typeof getTag>[0])).toBe(tag);
});
