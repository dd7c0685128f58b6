/*
 * Pins how phone numbers, zip codes and e-mail addresses are cleaned, shown and checked, mostly at
 * the edges: too long, unfinished, or missing.
 */
import {
  getPhoneDigitsForCall,
  phoneFormatter,
  phoneParser,
  readZip,
  validateEmail,
} from './contactDetails';

it.each([
  ['5550101234', '555-010-1234'],
  ['555010123499', '555-010-1234'],
  ['55501', '555-01'],
  ['', ''],
])('phone %s reads %s', (digits, text) => {
  expect(phoneFormatter(digits)).toBe(text);
});

// The leading 1 goes only if ten digits follow it, so 1555010123 stays whole. The extension's 9 is
// the eleventh digit and is cut off. For a call, the country code is kept.
it('takes the digits out of a phone number', () => {
  expect(phoneParser('(555) 010-1234 ext. 9')).toBe('5550101234');
  expect(phoneParser('+1 (555) 010-1234')).toBe('5550101234');
  expect(phoneParser('1555010123')).toBe('1555010123');
  expect(phoneParser(undefined)).toBeUndefined();
  expect(getPhoneDigitsForCall('+1 (555) 010-1234')).toBe('15550101234');
  expect(getPhoneDigitsForCall(null)).toBe('');
  expect(getPhoneDigitsForCall(5550101234)).toBe('5550101234');
});

// 2108 is padded to five digits, but 0 counts as missing and does not become 00000.
it.each([
  [2108, '02108'],
  ['33101-1234', '33101-1234'],
  [0, ''],
  [null, ''],
  [undefined, ''],
])('the zip code %j reads "%s"', (zip, text) => {
  expect(readZip(zip)).toBe(text);
});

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
