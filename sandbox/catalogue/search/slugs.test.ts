/** @jest-environment node */
import { nameSlug } from './slugs.ts';

// A dash already in a name is doubled, because a single one stands for a space.
test.each([
  ['Sea Ray', 'sea-ray'],
  ['Grady-White', 'grady--white'],
  ['Bay & Sea', 'bay$sea'],
  ['18" Skiff', '18"-skiff'],
  ['J/Boats', 'j/boats'],
])('%s becomes %s', (name, slug) => {
  expect(nameSlug(name)).toBe(slug);
});
