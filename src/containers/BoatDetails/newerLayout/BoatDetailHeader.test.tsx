/*
 * Checks which price drops the header shows next to the price, from raw amounts in a boat's
 * discount attribute.
 */
import { render, screen } from '@testing-library/react-native';

import { normalizeBoatDetails } from '@/utils/boats/details';

import { BoatDetailHeader } from './BoatDetailHeader';

test.each([
  [1500, '$1,500'],
  ['$1,500', '$1,500'],
  [999.6, '$1,000'],
  ['much', undefined],
])('a price drop of %p reads %p', async (amount, text) => {
  const attributes = [{ key: 'discount', properties: { amount } }];
  const boat = normalizeBoatDetails({
    id: 1,
    year: 2015,
    make: 'Scout',
    price: '$38,900',
    attributes,
  });
  await render(<BoatDetailHeader normalizedBoat={boat} />);
  // Collects the texts with a dollar sign in the order they are rendered, so the price comes
  // first. An amount that is no number, such as "much", must leave the price alone.
  const amounts = screen.getAllByText(/\$/).map(({ children }) => children.join(''));
  expect(amounts).toEqual(text ? ['$38,900', text] : ['$38,900']);
});
