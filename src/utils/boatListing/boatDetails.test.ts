/*
 * Pins down the texts that a boat's details show for a price drop, a seller and a share channel,
 * mostly as tables of input and expected output.
 */
import { getPriceDrop } from './priceDrop';
import { getBoatSellerType, isDealer } from './sellerType';
import { getChannelFromMessage } from './share';

// 'abc' parses to NaN and '$0' to 0; both are falsy, so neither turns into a text such as "NaN".
test.each([
  ['1.5k', '$1,500'],
  ['2k', 2000],
  ['950', 950],
  ['', 'abc'],
  ['', '$0'],
  ['', ''],
])('a price drop reads %j for %j', (text, amount) => {
  expect(getPriceDrop({ attributes: [{ key: 'discount', properties: { amount } }] })).toBe(text);
});

test('a listing without a readable discount has no price drop', () => {
  expect(getPriceDrop({})).toBe('');
  // A discount without properties throws when its amount is read, so this empty text comes from
  // the catch branch, which also logs the error.
  expect(getPriceDrop({ attributes: [{ key: 'discount' }] })).toBe('');
});

test.each([
  ['com.example.chat/com.example.chat.ui.ShareActivity', 'com.example.chat.ui'],
  ['com.example.mail/com.example.Mail.Compose', 'com.example.mail'],
  ['Copied\na/b.c', 'b'],
  ['Copied to the clipboard.', 'other'],
  ['com.example/undefined.Target', 'other'],
  [undefined, 'other'],
])('%j was shared to %s', (target, channel) => {
  expect(getChannelFromMessage(target)).toBe(channel);
});

test('only who says so sells privately', () => {
  const seller = (type: string) => [{ key: 'boatSeller', properties: { type } }];
  expect([seller('private-seller'), seller('dealer'), [], undefined].map(isDealer)).toEqual([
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
