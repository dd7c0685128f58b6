/*
 * Checks the seller texts on complete, partial and absent input: ten digits are regrouped, other
 * phone texts pass through, and blank address parts vanish along with their separators.
 */
import { formatAddress, formatBrokerName, formatUSPhone, selectLogoUrl } from './sellerTexts';

test.each([
  ['555.010.2000', '(555) 010-2000'],
  ['+1 555 010 2000', '+1 555 010 2000'],
  ['010-2000', '010-2000'],
  [undefined, ''],
])('phone %s reads %j', (phone, text) => expect(formatUSPhone(phone)).toBe(text));

test.each([
  [{ street: ' 1 Dock ', city: 'Stuart', state: 'FL', zip: '34994' }, '1 Dock, Stuart, FL 34994'],
  [{ street: ' ', zip: '34994' }, '34994'],
  [undefined, ''],
])('address %j reads %j', (address, text) => expect(formatAddress({ address })).toBe(text));

test('names and logos fall back', () => {
  expect(formatBrokerName({ lastName: ' Tester ' })).toBe('Tester');
  expect(formatBrokerName({ firstName: ' ' })).toBe('Sales Representative');
  // An empty default counts as absent, because the choice goes by truthiness.
  expect(selectLogoUrl({ default: '', enhanced: 'b' })).toBe('b');
});
