/*
 * Checks how a sub-section turns into rows, both for a lone list of equipment and for ordinary
 * titled data, by comparing all visible texts in order.
 */
import { render, screen } from '@testing-library/react-native';

import type { DetailSection } from '@/utils/boats/types';

import { SubSectionContent } from './SubSectionContent';

type Data = NonNullable<DetailSection['subSections']>[number]['data'];

const show = (data: Data) => render(<SubSectionContent subSections={[{ data }]} />);
/**
 * Matches any text of at least one character, so empty labels and values do not appear in the
 * result.
 */
const texts = () => screen.getAllByText(/./).map(({ children }) => children.join(''));

test('equipment is listed piece by piece, past what cannot be read', async () => {
  // The 16 characters are one too many and the 15 just fit. Null, a text without a value and an
  // unknown type must vanish without disturbing their neighbours.
  const value = [
    { type: 'text', label: 'Chartplotter', value: 'a'.repeat(16) },
    { type: 'text', label: 'Speakers', value: 'a'.repeat(15) },
    { type: 'text', label: 'Cabins', value: 2 },
    { type: 'tick', label: 'Anchor' },
    null,
    { type: 'text', label: 'No value' },
    { type: 'other', label: 'Other', value: 'kind' },
  ];
  await show([{ title: 'Equipment', value }]);
  expect(texts()).toEqual([
    'Chartplotter',
    `${'a'.repeat(14)}…`,
    'Speakers',
    'a'.repeat(15),
    'Cabins',
    '2',
    'Anchor',
  ]);
});

test('each row tells what can be told in a row', async () => {
  await show([
    { title: ' Beam ', value: '8.5 ft' },
    { title: 'Heads', value: 2 },
    { title: '', value: 'Untitled' },
    { title: 'Extras', value: [{ type: 'tick', label: 'Anchor' }] },
  ]);
  // With several rows a list is not unfolded: "Extras:" stands without a value.
  expect(texts()).toEqual(['Beam:', '8.5 ft', 'Heads:', '2', 'Untitled', 'Extras:']);
  expect(screen.getByTestId('beam_text-value')).toBeTruthy();
  // A row without a title takes its test ID from its position, which counts from 0.
  expect(screen.getByTestId('detail_row_2_text')).toBeTruthy();
});
