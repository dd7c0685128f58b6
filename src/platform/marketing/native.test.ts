/*
 * Checks that calls made too early wait for their milestone, and that messages read through to the
 * SDK's own objects. Mocked SDK calls land in `mockTold`, so one list shows both what arrived and
 * in which order.
 */
import { Iterable } from '@iterable/react-native-sdk';

import { marketing } from './native';

/**
 * The `mock` prefix lets Jest's hoisted factories refer to these variables.
 */
const mockTold: unknown[][] = [];
const mockGetMessages = jest.fn();

// The wrapper looks up its native module on import, so the lookup has to succeed here.
jest.mock('expo', () => ({ requireNativeModule: () => ({}) }));
jest.mock('@iterable/react-native-sdk', () => ({
  Iterable: {
    initialize: jest.fn(async () => true),
    setEmail: (email: string) => mockTold.push(['user', email]),
    trackEvent: (name: string) => mockTold.push(['event', name]),
    handleAppLink: (url: string) => mockTold.push(['link', url]),
    inAppManager: { getMessages: () => mockGetMessages() },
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

  // A start that returns false must release nothing; the list stays empty until the second
  // attempt.
  jest.mocked(Iterable.initialize).mockResolvedValueOnce(false);
  await marketing.initialise('key', config);
  expect(mockTold).toEqual([]);

  await marketing.initialise('key', config);
  await Promise.all(calls);
  // The user and the link wait for the start alone. The events wait for the user as well, so they
  // come last although `Start Session` was called first.
  expect(mockTold).toEqual([
    ['user', 'a@b.example'],
    ['link', 'https://a.example'],
    ['event', 'Start Session'],
    ['event', 'Login'],
  ]);
});

test('messages tell what the phone tells of them', async () => {
  const told = { messageId: 'a', createdAt: 1_777_723_200_000, read: false };
  // The second message has no payload, which has to read as an empty object.
  mockGetMessages.mockResolvedValue([{ ...told, customPayload: { search_id: '7' } }, told]);
  const messages = await marketing.getInAppMessages();
  expect(
    messages.map(({ customPayload, createdAt, read }) => ({ customPayload, createdAt, read })),
  ).toEqual([
    { customPayload: { search_id: '7' }, createdAt: told.createdAt, read: false },
    { customPayload: {}, createdAt: told.createdAt, read: false },
  ]);
});
