/*
 * Wraps the Iterable SDK so that callers need not mind the order of start-up. Two one-time
 * milestones hold calls back: `started` is reached when initialising succeeds, `userKnown` when a
 * non-empty e-mail has been set after that. Until then the waiting calls stay pending. Messages go
 * out wrapped and are unwrapped again when they are marked read or removed.
 */
import {
  Iterable,
  IterableActionSource,
  IterableConfig,
  IterableInAppDeleteSource,
  IterableInAppLocation,
  IterableInAppMessage,
  IterableInAppShowResponse,
  IterableLogLevel,
} from '@iterable/react-native-sdk';
import { requireNativeModule } from 'expo';

import type { InAppMessage, Marketing, MarketingConfig, MarketingFields } from './types';

const device = requireNativeModule<{ getDeviceId(): string }>('MarketingDevice');

/**
 * Makes a shallow copy of an object; null, undefined or a primitive gives null.
 */
const fieldsOf = (payload: unknown): MarketingFields | null =>
  typeof payload === 'object' && payload ? { ...payload } : null;

/** Keeps the service's own message beside what the app reads of it. */
class Message implements InAppMessage {
  constructor(readonly original: IterableInAppMessage) {}
  get customPayload() {
    return fieldsOf(this.original.customPayload) ?? {};
  }
  get read() {
    return this.original.read;
  }
  get createdAt() {
    return this.original.createdAt ?? 0;
  }
}

/**
 * Does nothing for a message that `getInAppMessages` did not make, since it takes a `Message` to
 * reach the SDK's object.
 */
const withOriginal = (message: InAppMessage, run: (original: IterableInAppMessage) => void) => {
  if (message instanceof Message) run(message.original);
};

const settings = ({ onLink, getToken, ...rest }: MarketingConfig): IterableConfig =>
  Object.assign(new IterableConfig(), rest, {
    // At the default level the SDK logs each user's e-mail address and token.
    logLevel: IterableLogLevel.error,
    logReactNativeSdkCalls: false,
    // Skipping keeps the SDK from showing a message by itself.
    inAppHandler: () => IterableInAppShowResponse.skip,
    urlHandler: (url, { source }) => {
      // Turns the enum's number back into its name, such as "push".
      onLink(url, IterableActionSource[source] ?? 'unknown');
      // True tells the SDK that the link is dealt with, so it does not open it as well.
      return true;
    },
    authHandler: getToken,
  } satisfies Partial<IterableConfig>);

/**
 * Pairs a promise with the function that resolves it. Resolving twice changes nothing, so a
 * milestone once reached stays reached.
 */
const milestone = () => {
  let reach = () => {};
  const reached = new Promise<void>((resolve) => {
    reach = resolve;
  });
  return [reached, reach] as const;
};

const [started, start] = milestone();
/** The SDK forgets whatever it is told before it knows a user. */
const [userKnown, knowUser] = milestone();

export const marketing: Marketing = {
  initialise: async (key, config) => {
    const isStarted = await Iterable.initialize(key, settings(config));
    if (isStarted) start();
    return isStarted;
  },
  setEmail: async (email) => {
    await started;
    Iterable.setEmail(email);
    // Null is passed on to the SDK too, but it does not count as knowing a user.
    if (email) knowUser();
  },
  getEmail: () => Iterable.getEmail(),
  updateUser: async (fields) => {
    await userKnown;
    // True merges nested objects into the stored ones instead of replacing them.
    Iterable.updateUser(fields, true);
  },
  disableDevice: async () => Iterable.disableDeviceForCurrentUser(),
  getDeviceId: async () => device.getDeviceId(),
  trackEvent: async (name, fields) => {
    await userKnown;
    Iterable.trackEvent(name, fields);
  },
  getLastPushPayload: async () => fieldsOf(await Iterable.getLastPushPayload()),
  getInAppMessages: async () =>
    (await Iterable.inAppManager.getMessages()).map((message) => new Message(message)),
  markRead: async (message) =>
    withOriginal(message, (original) => Iterable.inAppManager.setReadForMessage(original, true)),
  removeMessage: async (message) =>
    withOriginal(message, (original) =>
      Iterable.inAppManager.removeMessage(
        original,
        IterableInAppLocation.inApp,
        IterableInAppDeleteSource.unknown,
      ),
    ),
  openTrackedLink: async (url) => {
    // Before it is initialised, the SDK would open the link's target in a browser.
    await started;
    await Iterable.handleAppLink(url);
  },
};
