/*
 * Checks that `List` copes with a measurement that arrives for a row already removed.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { List } from './List';

type Measured = (event: { nativeEvent: { layout: object } }) => void;

/** What the phone calls once it has measured a row. */
const measuredOf = (row: string) => {
  let view = screen.getByText(row).parent;
  // Climbs from the text to the nearest ancestor that listens for its layout.
  while (view && !view.props.onLayout) view = view.parent;
  return view!.props.onLayout as Measured;
};

test('a row that is measured after the list has become shorter does no harm', async () => {
  const listOf = (rows: string[]) => (
    <List data={rows} renderItem={({ item }) => <Text>{item}</Text>} />
  );
  const { rerender } = await render(listOf(['Azimut', 'Bayliner', 'Cobalt']));
  // Taken while the row still exists, since it could not be found after the rerender. Calling it
  // later plays the late measurement.
  const measured = measuredOf('Cobalt');
  await rerender(listOf(['Azimut']));
  await act(async () => measured({ nativeEvent: { layout: { width: 400, height: 48 } } }));
  expect(screen.getByText('Azimut')).toBeOnTheScreen();
});
