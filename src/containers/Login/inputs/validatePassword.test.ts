/*
 * Pins down the default password rules and when a confirmation counts.
 */
import { validatePassword } from './validatePassword';

// Most bad rows break one rule: "Passw0r" has seven characters, and "É" lies outside A-Z.
test.each([
  ['Passw0rd', true],
  ['passwords', false],
  ['Passw0r', false],
  ['PASSW0RD', false],
  ['Éassw0rd', false],
  ['Password', false],
  ['', false],
])('%p is a good password: %p', (password, isGood) => {
  expect(validatePassword(password)).toBe(isGood);
});

test.each([
  ['', true],
  ['Passw0rd', true],
  ['Passw0rt', false],
])('a typed confirmation must match: %p', (confirmation, isGood) => {
  expect(validatePassword('Passw0rd', true, confirmation)).toBe(isGood);
});
