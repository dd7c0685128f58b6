/*
 * Measures two costs of the filter screens: searching a long list of makes as letters are typed,
 * and redrawing sliders when one of them moves. The search is timed for lists not searched before
 * and for one list searched again and again. The sliders are counted instead of timed, through a
 * label formatter that notes each call in the shared `drawn` array.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useMemo, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { SliderSelector } from '@/containers/Filters/sliders/SliderSelector';
import type { SliderRange } from '@/containers/Filters/sliders/sliderState';
import type { FilterState } from '@/containers/Filters/state/types';
import { searchList } from '@/utils/search/searchList';

import { measure, report } from './measure';

const MAKES = 2_000;
/** So many searches are measured at once: a single one is too short for the clock. */
const ROUNDS = 20;
const TYPED = ['b', 'ba', 'bay', 'bay l', 'bay li', 'bay lin'];
const FIRST = ['Bay', 'Sea', 'Grand', 'Élan', 'North', 'Blue', 'Silver', 'Port'];
const LAST = ['Liner', 'Craft', 'Marine', 'Yachts', 'Bay', 'Works', 'Boats', 'Line'];

/**
 * The first word changes with each id and the second after every eight, so id 9 gives 'Sea Craft
 * 9'.
 */
const makeNames = () =>
  Array.from({ length: MAKES }, (_, id) => `${FIRST[id % 8]} ${LAST[(id >> 3) % 8]} ${id}`);

it('prints what a letter costs in the search over makes', async () => {
  // `measure` calls its work eight times, once to warm up and seven times for the median. Each
  // call takes 20 lists away, so 160 are needed for every search to meet a list it has not seen.
  const unseen = Array.from({ length: ROUNDS * 8 }, makeNames);
  const first = await measure(() => {
    for (const makes of unseen.splice(0, ROUNDS)) searchList(makes, 'b');
  });
  report(`${MAKES} makes, first letter`, first, 'one letter', ROUNDS);

  const makes = makeNames();
  const typing = await measure(() => {
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const text of TYPED) searchList(makes, text);
    }
  });
  report(`${MAKES} makes, next letters`, typing, 'one letter', ROUNDS * TYPED.length);
});

const RANGES = ['length', 'price', 'beam'] as const;
const drawn: string[] = [];

/** Records renders: a slider formats its label each time it renders. */
const noteDrawing = (value: number, unit: string) => {
  drawn.push(unit);
  return String(value);
};

const Ranges = () => {
  const [state, setState] = useState<FilterState>({});
  // The handlers keep their identity across renders, which the updater form of `setState` allows.
  // New ones each time would change the props of all three sliders whenever one moves.
  const handlers = useMemo(
    () =>
      RANGES.map((name) => ({
        name,
        onChange: ({ low, high }: SliderRange) =>
          setState((before) => ({ ...before, [`${name}Min`]: low, [`${name}Max`]: high })),
      })),
    [],
  );
  return handlers.map(({ name, onChange }) => (
    <SliderSelector
      key={name}
      name={name}
      unit={name}
      min={0}
      max={100}
      numberSteps={100}
      lowValue={state[`${name}Min`] ?? '10'}
      highValue={state[`${name}Max`]}
      formatLabel={noteDrawing}
      onChange={onChange}
    />
  ));
};

it('prints how many sliders a changed filter draws again', async () => {
  await render(<Ranges />, { wrapper: GestureHandlerRootView });
  // Proves that the formatter notes every slider; otherwise a count of zero below would mean
  // nothing.
  expect(new Set(drawn).size).toBe(RANGES.length);
  // Forgets the first drawing, so that only what the moved thumb causes is counted.
  drawn.length = 0;
  const [thumb] = screen.getAllByTestId('length_thumb');
  await fireEvent(thumb!, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  const others = new Set(drawn.filter((name) => name !== 'length'));
  process.stdout.write(
    `one of ${RANGES.length} sliders moved      drawn ${drawn.length} times, others drawn: ${others.size}\n`,
  );
});
