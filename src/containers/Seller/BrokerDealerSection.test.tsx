/** @jest-environment ./jest/sandboxEnvironment.js */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { AppState, queryClient } from '../../../jest/AppState';
import { BrokerDealerSection } from './BrokerDealerSection';

/**
 * Shared by all tests here; the count of one call holds because a single test presses a number.
 */
const onPhonePress = jest.fn();
const showSeller = async (boatId: string) => {
  await render(<BrokerDealerSection boatId={boatId} onPhonePress={onPhonePress} />, {
    wrapper: AppState,
  });
  // The section shows its skeleton while loading, so checks made before the queries settle would
  // see that instead of the result.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
};

test('a person who sells for a dealer, and the call to them', async () => {
  await showSeller('1002');
  for (const text of ['Meet Your Seller', 'Dora Testdealer', 'Verified Broker', '30']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  // The years are a nested span, yet the text is matched as one joined string. It is the line for
  // a gold badge.
  expect(screen.getByText('Trusted Quaymart Partner | 10+ Years')).toBeTruthy();
  // Beside a broker, a dealer card with a logo leaves out the address.
  expect(screen.queryByText(/1 Sample Dock/)).toBeNull();

  await fireEvent.press(screen.getByText('(555) 010-2000'));
  expect(onPhonePress).toHaveBeenCalledTimes(1);
  // Reads the latest opened link, in which the number has lost its brackets, space and hyphen.
  expect(testDoor.calls('device.links.open').at(-1)?.args).toEqual(['tel:5550102000']);
});

test('a dealer without such a person', async () => {
  await showSeller('1016');
  // This heading shows that no broker block was drawn; the dealer's own address and phone appear
  // instead.
  expect(screen.getByText('Listed By')).toBeTruthy();
  expect(screen.getByText('48 Example Pier, Seattle, WA 98101')).toBeTruthy();
  expect(screen.getByText('(555) 010-2100')).toBeTruthy();
});

test.each([
  ['a private seller', '1001'],
  ['a dealer who shows nothing', '1003'],
  ['a dealer who is not verified', '1017'],
  ['a removed boat', '1010'],
  ['no boat', '0'],
])('%s: nothing', async (_, boatId) => {
  await showSeller(boatId);
  // Boat 0 is turned away before any loading, while the others end here because no dealer comes
  // back.
  expect(screen.toJSON()).toBeNull();
});
