import { marketing } from '@/platform/marketing';

import { loggers } from '../logging';

/** The app's own link to what the last push is about; none if the push has only its link. */
export const linkOfLastPush = async (): Promise<string | null> => {
  try {
    const searchId = (await marketing.getLastPushPayload())?.search_id;
    return typeof searchId === 'string' && searchId.trim()
      ? `quaymart://saved-searches/${encodeURIComponent(searchId.trim())}`
      : null;
  } catch (error) {
    loggers.iterable.error('Error getting last push payload', error);
    return null;
  }
};
