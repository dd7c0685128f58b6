/*
 * Checks how hull labels and slugs turn into each other and how an option list is ordered, mostly
 * with untidy input such as blank fields, empty list items and doubled hyphens.
 */
import {
  formatHullOptions,
  formatHullShapeOptions,
  hullDisplayToSlug,
  mapHullShapeSlugsToHeadings,
  normalizeHullSlugs,
  organizeHullOptions,
} from './hullOptions';

it('turns labels into slugs', () => {
  expect(hullDisplayToSlug('Fiberglass/Composite, Deep  V')).toBe('fiberglass-composite,deep-v');
  // A blank field keeps its text, and `sort` stays as written because it is no hull field.
  expect(
    normalizeHullSlugs({ hullMaterial: 'Carbon / Fiber', hullShape: ' ', sort: 'A B' }),
  ).toEqual({ hullMaterial: 'carbon-fiber', hullShape: ' ', sort: 'A B' });
});

it.each([
  ['fiberglass,aluminum', 'Fiberglass/Composite,Fiberglass/Reinforced,Aluminum'],
  ['carbon-fiber, ferro-cement,,PVC', 'Carbon/Fiber,Ferro-cement,Pvc'],
  ['Fiberglass/Composite', 'Fiberglass/Composite'],
  ['', ''],
])('hull material labels of %s', (slugs, labels) => {
  expect(formatHullOptions(slugs)).toBe(labels);
});

it('names hull shapes', () => {
  const options = [{ value: 'Deep-V', heading: 'Deep V' }, { heading: 'Flat (Jon)' }, {}];
  expect(formatHullShapeOptions('deep-v, ,modified-v')).toBe('Deep V,Modified V');
  // "deep/v" finds its option by the lower-cased value, "flat-jon" by a key made from the heading;
  // "modified--v" has no option and is capitalized.
  expect(mapHullShapeSlugsToHeadings('deep/v,flat-jon,modified--v,', options)).toBe(
    'Deep V,Flat (Jon),Modified V',
  );
  expect(mapHullShapeSlugsToHeadings('deep-v', [])).toBe('deep-v');
});

it('puts other last', () => {
  expect(organizeHullOptions(['Wood', 'OTHER', 'Aluminum'])).toEqual(['Aluminum', 'Wood', 'OTHER']);
  expect(organizeHullOptions(undefined)).toEqual([]);
});
