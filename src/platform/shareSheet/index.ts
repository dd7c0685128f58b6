import { requireNativeModule } from 'expo';

import type { Share } from './types';

// Our own module, because React Native's `Share` reports success even when dismissed.
const sheet = requireNativeModule<{
  share(text: string, title: string | null): Promise<string | null>;
}>('ShareSheet');

export const share: Share = async ({ message, url, title = null }) => {
  // Android shares the text alone.
  const text = url && !message.includes(url) ? `${message} ${url}` : message;
  const target = await sheet.share(text, title);
  return target === null
    ? { action: 'dismissedAction' }
    : { action: 'sharedAction', activityType: target };
};
export type * from './types';
