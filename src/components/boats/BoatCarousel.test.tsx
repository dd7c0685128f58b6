/*
 * Checks which form the carousel takes for a number of boats, and when it reports them to
 * analytics. The helpers tell the forms apart by test ids derived from the location "Boats Near
 * You".
 */
import { render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { testDoor } from '@/platform/testDoor';

import { BoatCarousel } from './BoatCarousel';

/**
 * Ids start at 1 because a card with the id 0 renders nothing.
 */
const boats = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: index + 1, make: 'Scout', year: 2020 }));

const carousel = (count: number) => (
  <GestureHandlerRootView>
    <BoatCarousel
      boats={boats(count)}
      location="Boats Near You"
      width={360}
      empty={{ link: 'Search' }}
    />
  </GestureHandlerRootView>
);
/**
 * Without pagination on the screen this gives 0, as the still rows expect.
 */
const dots = () => screen.queryByTestId('boats_near_you_pagination')?.children.length ?? 0;
const isStill = () => screen.queryByTestId('boats_near_you_row') !== null;
const isLooping = () => screen.queryByTestId('boats_near_you_carousel') !== null;

// Three and four boats lie on either side of the limit between the two forms.
test.each([
  { count: 1, still: true, looping: false, dotCount: 0 },
  { count: 3, still: true, looping: false, dotCount: 0 },
  { count: 4, still: false, looping: true, dotCount: 4 },
])('$count boats', async ({ count, still, looping, dotCount }) => {
  await render(carousel(count));
  expect({ still: isStill(), looping: isLooping(), dotCount: dots() }).toEqual({
    still,
    looping,
    dotCount,
  });
});

test('an empty list says so, and the first boats are reported once', async () => {
  testDoor.reset();
  const reports = () =>
    testDoor.calls('firebase').filter(({ args }) => args[0] === 'view_item_list');

  await render(carousel(0));
  expect(screen.getByText('SEARCH')).toBeOnTheScreen();
  expect(reports()).toHaveLength(0);

  // Rerendering keeps the same component, so its memory of having reported survives. The empty
  // list did not use up the report; the two boats did, and the third adds none.
  await screen.rerender(carousel(2));
  await screen.rerender(carousel(3));
  expect(reports()).toHaveLength(1);
  expect(reports()[0]?.args[1]).toMatchObject({
    item_list_name: 'Boats Near You',
    items: [{ item_id: '1' }, { item_id: '2' }],
  });
});
