/*
 * Renders two bars on one store, one with `hideOnShowKeyboard` and one without, and flips the
 * keyboard flag. Both have the same caption, so counting "Apply" tells how many bars are drawn: 2,
 * then 1, then 2 again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { configureStore } from '@/store/configureStore';
import { onKeyboardShowing } from '@/store/slices/app/actions';
import { createHttpClient } from '@/utils/http';

import { FooterButtonBar } from './FooterButtonBar';

const buttonList = [{ text: 'Apply' }];

test('only the bar that asks for it goes away while the keyboard is up', async () => {
  const store = configureStore({}, createHttpClient({ baseURL: 'http://localhost', apikey: '' }));
  await render(
    <Provider store={store}>
      <FooterButtonBar buttonList={buttonList} hideOnShowKeyboard />
      <FooterButtonBar buttonList={buttonList} />
    </Provider>,
  );
  expect(screen.getAllByText('Apply')).toHaveLength(2);
  // `act` lets the subscribed bars re-render before the next count is taken.
  await act(() => store.dispatch(onKeyboardShowing(true)));
  expect(screen.getAllByText('Apply')).toHaveLength(1);
  await act(() => store.dispatch(onKeyboardShowing(false)));
  expect(screen.getAllByText('Apply')).toHaveLength(2);
});
