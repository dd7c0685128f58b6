/*
 * Pins the display names of sign-in providers, among them "Facebook", which is called "Guest".
 */
import { providerNameNormalizer } from './providers';

it.each([
  ['SignInWithApple', 'Apple'],
  ['COGNITO', 'Email'],
  ['Facebook', 'Guest'],
])('provider %s is called %s', (provider, name) => {
  expect(providerNameNormalizer(provider)).toBe(name);
});
