/*
 * Checks the type and class choice in each of its forms: facets grouped into sections, the
 * multi-select text, the checklist's booleans, and the labels and analytics values. The sections
 * built from one small facet list are shared by the tests that load a selection or read labels.
 */
import {
  cleanClasses,
  convertArrayToStringWithLimit,
  getBoatTypeDisplayName,
  getClassDisplayName,
  getSelectedTypesLabels,
  getTypeAndClassChipLabel,
  getTypes,
  makeMultiFacetedTypeClassQuery,
  makeTypeAndClassOptions,
  typesAndClassesLoader,
  typesAndClassesParser,
} from './typeClass';

/**
 * Sport Fishing stands before Center Console so that sorting shows, and Barges is a heading
 * without a known section.
 */
const facets = [
  { value: 'power-sportfish', name: 'Sport Fishing', heading: 'Power Boats' },
  { value: 'sail-sloop', name: 'Sloop', heading: 'Sailboats' },
  { value: 'power-center', name: 'Center Console', heading: 'Power Boats' },
  { value: 'barge-flat', name: 'Flat', heading: 'Barges' },
];
const sections = makeTypeAndClassOptions(facets);

it('groups the facets by heading and sorts their classes', () => {
  expect(sections.map(({ heading, section, data }) => [heading, section, data.length])).toEqual([
    ['Power', 'power', 2],
    ['Sail', 'sail', 1],
    [undefined, undefined, 1],
  ]);
  expect(sections[0]?.data.map(({ name }) => name)).toEqual(['Center Console', 'Sport Fishing']);
  expect(makeTypeAndClassOptions(undefined)).toEqual([]);
});

// A type wins over classes given beside it. Classes are grouped by type in order of first
// appearance and are not sorted.
it.each([
  [{ type: 'sail', classes: ['power-center'] }, '["sail"]'],
  [
    { classes: ['power-b', 'sail-a', 'power-a'] },
    '["power",["power-b","power-a"]]|["sail",["sail-a"]]',
  ],
  [{ classes: [] }, ''],
  [{}, ''],
])('writes %j', (query, text) => {
  expect(makeMultiFacetedTypeClassQuery({ query })).toBe(text);
});

it('loads a whole type as all of its classes, and writes them back', () => {
  // The middle piece is no JSON and is skipped. In the last one the second element is text instead
  // of a list, so it selects nothing.
  const selection = typesAndClassesLoader(sections, '["power"]|broken|["sail","sail-sloop"]');
  expect(selection.power).toEqual({ all: false, 'power-center': true, 'power-sportfish': true });
  expect(selection.sail).toEqual({ all: false, 'sail-sloop': false });
  // The whole type comes back as its single classes, because the selection does not record that it
  // was chosen whole.
  expect(typesAndClassesParser(selection)).toBe('["power",["power-center","power-sportfish"]]');
  expect(getTypes(selection)).toBe('["power"]');
  expect(getTypes(undefined)).toBe('[]');
});

it('writes a used select-all row as a segment that analytics leave out', () => {
  const text = typesAndClassesParser({
    power: { all: true, 'power-center': true },
    sail: { all: false, 'sail-sloop': false },
  });
  expect(text).toBe('["all",["all"]]|["power",["power-center"]]');
  expect(cleanClasses(text)).toEqual(['power-center']);
});

// Columns are the text, the chip label and the field label. In the fourth row the chip takes the
// lone hyphenated name as a class, while the field label reads it as a type and finds none.
it.each([
  ['', 'Types', ''],
  ['["power"]', 'Power', 'Power Boats'],
  ['["power",["power-center"]]', 'Center Console', 'Power Boats'],
  ['["power-center"]', 'Center Console', ''],
  ['["power",["power-center"]]|["sail"]', 'Types (2)', 'Power Boats, Sailboats'],
  ['["all",["all"]]', 'Types', ''],
  ['not json', 'Types', ''],
])('labels of %s', (text, chip, field) => {
  expect(getTypeAndClassChipLabel(sections, text)).toBe(chip);
  expect(getTypeAndClassChipLabel([], text)).toBe('Types');
  expect(getSelectedTypesLabels(sections, text)).toBe(field);
});

it('cuts analytics lists at 100 characters', () => {
  const half = 'a'.repeat(50);
  // 50 and 49 characters plus the comma make exactly 100, which still fits; two halves make 101
  // and lose the last item.
  expect(convertArrayToStringWithLimit([half, 'b'.repeat(49)])).toHaveLength(100);
  expect(convertArrayToStringWithLimit([half, half])).toBe(half);
  expect(convertArrayToStringWithLimit(['a'.repeat(101)])).toBe('');
  expect(convertArrayToStringWithLimit(undefined)).toBe('');
});

it('names types and classes', () => {
  // The rest of each word is lowered as well, not just its first letter raised.
  expect(getBoatTypeDisplayName('power-CENTER')).toBe('Power Center');
  const classes = [{ id: 'power-center', name: 'Center Console' }];
  expect(getClassDisplayName('power-center', classes)).toBe('Center Console');
  expect(getClassDisplayName('sail-sloop', classes)).toBe('Sail Sloop');
  expect(getClassDisplayName('', classes)).toBe('');
});
