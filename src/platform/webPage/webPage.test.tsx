/*
 * Renders the page with an `onNavigate` that accepts only https addresses, then fires two events
 * of the native view for each address: the question whether a load may start, and the wish to open
 * a new window. Answers to the first are read from the mocked native module, loads for the second
 * from the scripts injected into the page.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import phone from 'react-native-webview/lib/NativeRNCWebViewModule';
import { Commands } from 'react-native-webview/lib/RNCWebViewNativeComponent';

import { WebPage } from './index';

jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: jest.fn() },
}));

test('who is asked about links decides alone, also about those to a new window', async () => {
  const openElsewhere = jest.spyOn(Linking, 'canOpenURL');
  const run = jest.spyOn(Commands, 'injectJavaScript').mockReturnValue();
  await render(
    <WebPage
      testID="page"
      source={{ uri: 'https://quaymart.test' }}
      onNavigate={(url) => url.startsWith('https:')}
    />,
  );
  const page = screen.getByTestId('page');
  for (const url of ['mailto:a@quaymart.test', 'https://quaymart.test/sell']) {
    await fireEvent(page, 'shouldStartLoadWithRequest', {
      nativeEvent: { url, lockIdentifier: 1 },
    });
    await fireEvent(page, 'openWindow', { nativeEvent: { targetUrl: url } });
  }
  const answers = jest.mocked(phone.shouldStartLoadWithLockIdentifier).mock.calls;
  expect(answers.map(([isAllowed]) => isAllowed)).toEqual([false, true]);
  // Two new-window events leave one script: the refused mailto address never reaches the page.
  expect(run.mock.calls.map(([, script]) => script)).toEqual([
    expect.stringContaining('"https://quaymart.test/sell"'),
  ]);
  expect(openElsewhere).not.toHaveBeenCalled();
});
