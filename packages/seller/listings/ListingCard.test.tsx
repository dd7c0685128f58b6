/*
 * Renders whole listing cards and checks the figures for each state of the analytics, then which
 * statuses allow opening and editing. show draws a card from a complete listing with a few changes
 * and returns fresh mocks, and readFigures collects the texts of the analytics block.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';

import { ListingCard } from './ListingCard';
import type { ListingCardItem } from './types';

/**
 * One figure is null, so the first case also proves that a gap reads 0 and does not blank the
 * others.
 */
const LISTING: ListingCardItem = {
  id: '1001',
  status: 'active',
  title: '2019 Sea Ray Sundancer 320',
  price: '$125,000',
  location: 'Miami, FL',
  sellerName: 'Sam',
  analytics: { impressions: 12_345, views: null, saves: 3, dateRefreshed: 'Jan 5, 2027' },
};

const show = async (changes: Partial<ListingCardItem>) => {
  const onViewPress = jest.fn();
  const showAlert = jest.fn();
  await render(
    <ListingCard
      item={{ ...LISTING, ...changes }}
      onViewPress={onViewPress}
      showAlert={showAlert}
    />,
  );
  return { onViewPress, showAlert };
};

/**
 * A text made of parts has an array as its children, such as Updated Daily and the date, which are
 * joined into one string here. Wrapping and flattening lets a lone string take the same path.
 */
const readFigures = () =>
  within(screen.getByTestId('listing-card-1001-analytics'))
    .queryAllByText(/.+/)
    .map(({ props }) => [props.children].flat().join(''));

// The last case has figures without a refresh date, which on an active listing would count as
// failed.
test.each<[string, Partial<ListingCardItem>, string[]]>([
  ['are there', {}, ['12.3k', '0', '3', 'Updated Daily Jan 5, 2027']],
  ['failed', { analytics: {} }, ['-', '-', '-', 'Error Retrieving Listing Data. ']],
  ['do not exist', { analytics: null }, ['0', '0', '0', 'No data to display']],
  ['still load', { analytics: undefined }, []],
  [
    'are of a listing that is off',
    { status: 'inactive', analytics: { views: 7 } },
    ['0', '7', '0', 'Listing Deactivated'],
  ],
])('figures that %s', async (_case, changes, texts) => {
  await show(changes);
  const labels = ['Impressions', 'Views', 'Saves'];
  expect(readFigures().filter((text) => !labels.includes(text))).toEqual(texts);
});

// The screen object follows the latest render, so after the second show the queries read the
// expired card.
test('only an active listing can be opened and edited', async () => {
  const active = await show({});
  await fireEvent.press(screen.getByText('$125,000'));
  expect(active.onViewPress).toHaveBeenCalledWith('1001');
  expect(screen.getByText('Edit')).toBeTruthy();

  const expired = await show({ status: 'expired' });
  await fireEvent.press(screen.getByTestId('listing-card-1001-header'));
  expect(expired.onViewPress).not.toHaveBeenCalled();
  expect(screen.queryByText('Edit')).toBeNull();
});
