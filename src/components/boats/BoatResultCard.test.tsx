/*
 * Renders the card inside the app's providers and checks which lines and which picture it shows
 * for listings with missing or unusual fields.
 */
import { render, screen } from '@testing-library/react-native';

import type { ListingSummary } from '@/utils/boats/types';

import { AppState } from '../../../jest/AppState';
import { BoatResultCard } from './BoatResultCard';

/**
 * Meets each condition for the payment line, so a case overrides just the field it is about. The
 * current year keeps the boat's age the same whenever the tests run.
 */
const BOAT: ListingSummary = {
  id: 7,
  year: new Date().getFullYear(),
  make: 'Scout',
  model: '195',
  price: '$38,900',
  monthlyPayment: '$350',
  location: 'Stuart, FL',
  broker: 'Mal Sampler',
};

/**
 * The `iteration` of 7 is what ends the test id `location_broker_7`.
 */
const draw = (boat: Partial<ListingSummary>) =>
  render(<BoatResultCard boat={{ ...BOAT, ...boat }} iteration={7} onPress={() => {}} />, {
    wrapper: AppState,
  });

// With neither part there is no element at all, so the optional chain gives `undefined`.
test.each([
  [{}, 'Stuart, FL | Mal Sampler'],
  [{ broker: '' }, 'Stuart, FL'],
  [{ location: undefined, broker: undefined }, undefined],
])('the place of %j reads %s', async (boat, text) => {
  await draw(boat);
  expect(screen.queryByTestId('location_broker_7')?.props.children).toBe(text);
});

test.each([
  ['a boat that can be financed', {}, true],
  ['one too cheap for a loan', { price: '$9,000' }, false],
  ['one without an estimate', { monthlyPayment: undefined }, false],
])('the monthly payment of %s', async (_what, boat, isShown) => {
  await draw(boat);
  expect(screen.queryByTestId('monthly-payment-container') !== null).toBe(isShown);
});

// An empty `img` counts as missing, and the external entry is passed over although it comes first.
test('a card without a list picture shows the first photo', async () => {
  const photo = 'https://pictures.example/7.jpg';
  await draw({
    img: '',
    media: [
      { mediaType: 'external', uri: 'https://videos.example/7' },
      { mediaType: 'image', uri: photo },
    ],
  });
  expect(JSON.stringify(screen.toJSON())).toContain(`${photo}?w=800`);
});
