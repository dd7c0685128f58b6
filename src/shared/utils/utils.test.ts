/*
 * Checks the helpers through the index of the folder, as callers import them. Tables of inputs and
 * results cover the limits: missing bounds, short or long phone numbers, malformed addresses and
 * indexes outside a list.
 */
import {
  buildBoatProductFirebase,
  generateSearchDetailsForGA4,
  getPhoneDigitsForCall,
  getSafeInitialIndex,
  isRangeUndefined,
  phoneFormatter,
  phoneParser,
  providerNameNormalizer,
  rangeValueOrUndefined,
  validateEmail,
} from '.';

// A bound of 0 counts as not set, so '0-40' has no minimum, just like '-40'.
it.each([
  ['-40', undefined, 40],
  ['0-40', undefined, 40],
  ['20-', 20, undefined],
  ['a-b', undefined, undefined],
  ['', undefined, undefined],
  [undefined, undefined, undefined],
])('sides of the range %s', (range, min, max) => {
  expect(rangeValueOrUndefined(range, 0)).toBe(min);
  expect(rangeValueOrUndefined(range, 1)).toBe(max);
});

// One filled bound is enough for a range to be set, but a list without exactly two entries is not
// a range.
it.each([
  [['', undefined], true],
  [['', '40'], false],
  [['20'], true],
  [undefined, true],
])('range %j is not set: %s', (range, unset) => {
  expect(isRangeUndefined(range)).toBe(unset);
});

// The type "power" is not named beside its class, so product_class is 'power-center' alone; the
// year was never given, and both its bounds are empty text.
it('tells analytics about a search and a boat', () => {
  expect(
    generateSearchDetailsForGA4({
      length: '20-',
      price: '-5000',
      multiFacetedMakeModel: '["scout"]|["cobalt"]',
      multiFacetedBoatTypeClass: '["power",["power-center"]]',
    }),
  ).toEqual({
    product_class: 'power-center',
    product_make: 'scout,cobalt',
    length_min: 20,
    length_max: '',
    price_min: '',
    price_max: 5000,
    year_min: '',
    year_max: '',
  });
  expect(buildBoatProductFirebase({ id: 7, year: 2019, make: 'Scout', model: '195' })).toEqual({
    item_id: '7',
    item_name: '2019 Scout 195',
    item_brand: 'Scout',
  });
});

// Digits past the tenth are dropped, and a partly typed number gets its dashes as far as it goes.
it.each([
  ['5550101234', '555-010-1234'],
  ['555010123499', '555-010-1234'],
  ['55501', '555-01'],
  ['', ''],
])('phone %s reads %s', (digits, text) => {
  expect(phoneFormatter(digits)).toBe(text);
});

// The parser stops at ten digits and so leaves out the extension, while the number for a call
// keeps its country code, giving eleven.
it('takes the digits out of a phone number', () => {
  expect(phoneParser('(555) 010-1234 ext. 9')).toBe('5550101234');
  expect(phoneParser(undefined)).toBeUndefined();
  expect(getPhoneDigitsForCall('+1 (555) 010-1234')).toBe('15550101234');
  expect(getPhoneDigitsForCall(null)).toBe('');
});

// Quoted names and bracketed IP addresses pass; a domain without a dot, a one-letter ending,
// doubled dots and a leading space do not.
it.each([
  ['sam.t+x@mail.example', true],
  ['"sam t"@mail.example', true],
  ['sam@[10.0.0.1]', true],
  ['sam@mail', false],
  ['sam@mail.e', false],
  ['sam..t@mail.example', false],
  [' sam@mail.example', false],
  ['', false],
  [undefined, false],
])('%s is an e-mail address: %s', (text, valid) => {
  expect(validateEmail(text)).toBe(valid);
});

it.each([
  ['SignInWithApple', 'Apple'],
  ['COGNITO', 'Email'],
  ['Facebook', 'Guest'],
])('provider %s is called %s', (provider, name) => {
  expect(providerNameNormalizer(provider)).toBe(name);
});

// Index 7 of 3 pictures opens the last one, at 2; NaN and an empty list open at 0.
it.each([
  [7, 3, 2],
  [1, 3, 1],
  [NaN, 3, 0],
  [2, 0, 0],
])('opens at %s of %s pictures: %s', (index, length, start) => {
  expect(getSafeInitialIndex(index, Array.from({ length }))).toBe(start);
});
