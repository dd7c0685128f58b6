/** @jest-environment node */
import { answerPrompt } from './prompt.ts';

const MAKES = ['Sea Ray', 'Key West', 'Scout'];

test.each([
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
  ['something nice', {}],
])('%s', (prompt, expected) => {
  const { queryParams } = answerPrompt(prompt, MAKES);
  expect(queryParams).toEqual(expected);
});
