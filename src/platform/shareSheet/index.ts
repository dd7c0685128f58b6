import { Share as Toolkit } from 'react-native';

import type { Share } from './types';

export const share: Share = async ({ message, url, title }) => {
  // Android shares the text alone.
  const text = url && !message.includes(url) ? `${message} ${url}` : message;
  const { action, activityType } = await Toolkit.share(
    { message: text, title },
    { dialogTitle: title },
  );
  return { action: action === 'dismissedAction' ? action : 'sharedAction', activityType };
};
export type * from './types';
