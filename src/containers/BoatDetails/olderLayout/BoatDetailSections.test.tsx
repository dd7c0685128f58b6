/*
 * Checks the older layout's sections from outside: which titles appear, what they open to, what is
 * reported and where a link in the description leads. Calls to analytics and to the device are
 * read back through the test door.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { BoatDetailSections } from './BoatDetailSections';

/**
 * A boat with each part empty; the tests spread it and override only what they need.
 */
const nothing = {
  id: 1012,
  description: '',
  boatLocationDescription: { address: '', country: '' },
  engines: [],
  details: [],
};
/**
 * The older layout passes no test ID for the pressable, so this relies on the one that
 * ExpansionSection gives by itself, with the title in lowercase and its spaces kept.
 */
const open = (title: string) => fireEvent.press(screen.getByTestId(`pressable_${title}`));

test('a boat that tells nothing has no titles', async () => {
  await render(<BoatDetailSections {...nothing} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('sections open to their texts, and each opening is counted', async () => {
  // The second piece has only a label and must show without a colon.
  const equipment = [{ type: 'text', label: 'Battery', value: '12 V' }, { label: 'Shore power' }];
  await render(
    <BoatDetailSections
      {...nothing}
      description='<p>Clean &amp; fast <a href="tel:5550101234">call me</a></p>'
      boatLocationDescription={{ address: '', country: 'US' }}
      engines={[{ header: 'Engine 1', data: ['Engine Make: Example'] }]}
      details={[
        {
          section: 'Electrical Equipment',
          subSections: [
            {
              header: '',
              data: [{ title: 'Own Equipment', value: equipment }, { value: 'Custom paint' }],
            },
          ],
        },
      ]}
    />,
  );
  const titles = ['description', 'location', 'engines', 'electrical equipment'];
  // Engines is pressed three times in all: open, close, open again.
  for (const title of [...titles, 'engines', 'engines']) await open(title);

  expect(screen.getByText('US')).toBeTruthy();
  expect(screen.getByText('Engine Make: Example')).toBeTruthy();
  // The pieces stand on lines of their own; the matcher collapses the line breaks to spaces.
  expect(screen.getByTestId('own_equipment_text')).toHaveTextContent(
    'Own Equipment: Battery: 12 V Shore power',
  );
  expect(screen.getByText('Custom paint')).toBeTruthy();
  const labels = testDoor
    .calls('firebase.logEvent')
    .map(({ args }) => (args[1] as { action_label: string }).action_label);
  // Six presses make five reports, because the closing one is not counted.
  expect(labels.slice(-5)).toEqual([...titles, 'engines']);

  await fireEvent.press(screen.getByText('call me'));
  expect(testDoor.calls('device.links.open').at(-1)?.args).toEqual(['tel:5550101234']);
});
