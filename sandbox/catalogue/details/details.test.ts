/** @jest-environment node */
import { createCaller } from '../../testing/catalogue.ts';

const { call } = createCaller(0);
/**
 * Without a query the units fall back to their defaults.
 */
const details = (id: number, query = {}) =>
  call('/app/mobile/v3/boat/:id', { params: { id: String(id) }, query });

test('gives measures in the units asked for', () => {
  // Only the fields named here are compared, but arrays must match in length, so moreBoats is
  // exactly these two.
  expect(details(1002, { length: 'm', power: 'kW' }).json).toMatchObject({
    lengths: { nominal: 8.53, unit: 'm' },
    engines: [{ power: 261 }],
    monthlyRate: { price: 793 },
    moreBoats: [1003, 1005],
    shareLink: 'https://test/boat/2021-cobalt-r8-1002/',
  });
});

test.each([1010, 4711])('%d is not there', (id) => {
  // 1010 is the removed listing of the next test; it answers just like an id that finds no boat.
  expect(details(id).status).toBe(404);
});

test('a removed listing still has related ones', () => {
  const answer = call('/app/mobile/related/:id', { params: { id: '1010' } });
  // The order counts too: 1007 has to come before 1002.
  expect(answer.json).toMatchObject({
    boats: [{ id: 1007 }, { id: 1002 }],
    searchParameters: { class: 'power-bowrider' },
  });
});

test('a dealer who shows nothing has neither owner nor representative', () => {
  const { owner, salesRep, phone, attributes } = details(1003).json as Record<string, unknown>;
  // The empty attributes also rely on this boat being older than 30 days, not pending and without
  // a price drop.
  expect([owner, salesRep, phone, attributes]).toEqual([undefined, undefined, undefined, []]);
});
