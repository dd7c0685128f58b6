/** @jest-environment node */
import { answerPrompt } from './prompt.ts';

/**
 * "Key West" is a make here and a town in the catalogue, which lets one prompt check that the two
 * are told apart.
 */
const MAKES = ['Sea Ray', 'Key West', 'Scout'];

type Case = [string, object];

// The prompt is also the title of its test, so a failure shows the sentence that was misread.
// Where several wordings of a length are mapped to cases, they share one expectation: "25 ft",
// "25-foot" and "25 feet" must all give "25-25".
test.each<Case>([
  [
    'New Sea Ray under $100,000 in Newport',
    {
      multiFacetedMakeModel: '["sea-ray"]',
      price: '-100000',
      condition: 'new',
      city: 'Newport',
      state: 'RI',
      zip: '02840',
    },
  ],
  ['a boat in Newport', { city: 'Newport', state: 'RI', zip: '02840' }],
  [
    'key west in key west',
    { multiFacetedMakeModel: '["key-west"]', city: 'Key West', state: 'FL', zip: '33040' },
  ],
  [
    'used center consoles over 30 feet up to 250k',
    {
      multiFacetedBoatTypeClass: '["power",["power-center"]]',
      length: '30-',
      price: '-250000',
      condition: 'used',
    },
  ],
  ...['25 ft', '25-foot', '25 feet'].map((length): Case => [
    `used ${length} center console near Miami under $60,000`,
    {
      multiFacetedBoatTypeClass: '["power",["power-center"]]',
      length: '25-25',
      price: '-60000',
      condition: 'used',
      city: 'Miami',
      state: 'FL',
      zip: '33101',
    },
  ]),
  ...['24 to 26 ft', 'between 24 and 26 feet', '24-26 foot', '24 ft to 26 ft'].map(
    (length): Case => [
      `sailboats, ${length}, from $5k`,
      { multiFacetedBoatTypeClass: '["sail"]', length: '24-26', price: '5000-' },
    ],
  ),
  ['a sailboat anywhere in the US', { multiFacetedBoatTypeClass: '["sail"]', country: 'US' }],
  ['something nice', {}],
])('%s', (prompt, expected) => {
  const { queryParams } = answerPrompt(prompt, MAKES);
  // The whole object is compared, so a parameter that was read by mistake fails the test just as a
  // missing one does.
  expect(queryParams).toEqual(expected);
});
