/*
 * Checks that a retry recovers because cached query data is dropped: a bad entry makes the list
 * throw, and the press has to clear it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/queries/QueryProvider';

import { ErrorBoundary } from './ErrorBoundary';

const Boats = () => {
  const boats = queryClient.getQueryData<string[]>(['boats']) ?? [];
  return <Text>{boats.map((boat) => boat.toUpperCase())} boats</Text>;
};

test('what cannot be drawn is tried again without the answers that it was drawn from', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // A number has no toUpperCase, so [7] throws; once reset, the fallback [] draws.
  queryClient.setQueryData(['boats'], [7]);
  await render(<Boats />, { wrapper: ErrorBoundary });
  expect(screen.getByRole('alert')).toHaveTextContent('Sorry, something went wrong.');

  await fireEvent.press(screen.getByText('Try again'));
  expect(screen.getByText(/boats/)).toBeOnTheScreen();
});
