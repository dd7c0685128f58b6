/*
 * Checks that only an explicit private seller, in whatever letter case, is not a dealer, and that
 * dealers go by their broker's name.
 */
import { getBoatSellerType, isDealer } from './sellerType';

test('only who says so sells privately', () => {
  const seller = (type: string) => [{ key: 'boatSeller', properties: { type } }];
  expect([seller('Private-Seller'), seller('dealer'), [], undefined].map(isDealer)).toEqual([
    false,
    true,
    true,
    true,
  ]);
  const broker = 'Harbor Sample Sales';
  expect(getBoatSellerType({ attributes: seller('private-seller'), broker })).toBe(
    'Private Seller',
  );
  expect(getBoatSellerType({ broker })).toBe(broker);
});
