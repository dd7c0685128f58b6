import { Iterable } from '@iterable/react-native-sdk';

import { marketing } from './native';

const mockTold: unknown[][] = [];

jest.mock('expo', () => ({ requireNativeModule: () => ({}) }));
jest.mock('@iterable/react-native-sdk', () => ({
  Iterable: {
    initialize: jest.fn(async () => true),
    setEmail: (email: string) => mockTold.push(['user', email]),
    trackEvent: (name: string) => mockTold.push(['event', name]),
    handleAppLink: (url: string) => mockTold.push(['link', url]),
  },
  IterableConfig: class {},
  IterableLogLevel: {},
}));

test('what is told too early reaches the service once it has started and knows the user', async () => {
  const config = { allowedProtocols: [], autoPushRegistration: true, onLink: () => {} };
  const calls = [
    marketing.trackEvent('Start Session', {}),
    marketing.setEmail('a@b.example'),
    marketing.trackEvent('Login', {}),
    marketing.openTrackedLink('https://a.example'),
  ];

  jest.mocked(Iterable.initialize).mockResolvedValueOnce(false);
  await marketing.initialise('key', config);
  expect(mockTold).toEqual([]);

  await marketing.initialise('key', config);
  await Promise.all(calls);
  expect(mockTold).toEqual([
    ['user', 'a@b.example'],
    ['link', 'https://a.example'],
    ['event', 'Start Session'],
    ['event', 'Login'],
  ]);
});
