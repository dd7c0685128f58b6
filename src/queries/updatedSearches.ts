import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';

import { marketing, type InAppMessage } from '@/platform/marketing';
import { loggers } from '@/utils/logging';
import { getIsIterableInitialized } from '@/utils/marketing';

import { boatKeys } from './boats/boatQueries';

const ONE_DAY_MS = 24 * 60 * 60 * 1000;

type Updates = {
  /** Saved searches with new matches. */
  updatedSearchIds: readonly string[];
  /** Boats with news. */
  updatedBoatIds: readonly string[];
};

const NONE: Updates = { updatedSearchIds: [], updatedBoatIds: [] };

/** What a message tells about, by the list that it belongs to. */
const SUBJECTS = { updatedSearchIds: 'search_id', updatedBoatIds: 'listing_id' } as const;

const subjectOf = ({ customPayload }: InAppMessage, list: keyof Updates): string =>
  String(customPayload[SUBJECTS[list]] || '');

const listSubjects = (messages: InAppMessage[], list: keyof Updates): string[] => [
  ...new Set(messages.flatMap((message) => subjectOf(message, list) || [])),
];

const isNew = ({ read, createdAt }: InAppMessage) => !read && Date.now() - createdAt <= ONE_DAY_MS;

/** The marketing service's messages are never shown: they only tell what has changed. */
const fetchUpdates = async (): Promise<Updates> => {
  if (!getIsIterableInitialized()) return NONE;
  try {
    const messages = await marketing.getInAppMessages();
    return {
      updatedSearchIds: listSubjects(messages.filter(isNew), 'updatedSearchIds'),
      updatedBoatIds: listSubjects(messages, 'updatedBoatIds'),
    };
  } catch (error) {
    loggers.iterable.error('Error fetching updated searches:', error);
    return NONE;
  }
};

/** Refetched whenever a screen that uses it mounts and when the app returns to the foreground. */
export const updatesQueryOptions = queryOptions({
  queryKey: ['updates'],
  queryFn: async ({ client, queryKey }) => {
    const updates = await fetchUpdates();
    const known = client.getQueryData<Updates>(queryKey)?.updatedBoatIds;
    const news = updates.updatedBoatIds.filter((id) => !known?.includes(id));
    // What is cached of these boats is older than their news.
    if (news.length > 0) void client.invalidateQueries({ queryKey: boatKeys.liked });
    for (const id of news) {
      void client.invalidateQueries({ queryKey: [...boatKeys.details, id] });
    }
    return updates;
  },
  networkMode: 'always',
});

/** The saved searches and boats that have changed since the user saw them last. */
export const useUpdatedSearches = () => {
  const queryClient = useQueryClient();
  const { data = NONE } = useQuery(updatesQueryOptions);

  const operations = useMemo(() => {
    /** Without an id the whole list has been seen. */
    const markAsRead = async (list: keyof Updates, id?: string) => {
      try {
        for (const message of await marketing.getInAppMessages()) {
          const subject = subjectOf(message, list);
          if (!subject || subject !== (id ?? subject)) continue;
          marketing.markRead(message).catch(() => {});
          marketing.removeMessage(message).catch(() => {});
        }
        const { queryKey } = updatesQueryOptions;
        // A request in flight may still list these ids as updated.
        await queryClient.cancelQueries({ queryKey });
        queryClient.setQueryData(queryKey, (updates = NONE) => ({
          ...updates,
          [list]: id === undefined ? [] : updates[list].filter((updated) => updated !== id),
        }));
      } catch (error) {
        const subject = list === 'updatedSearchIds' ? 'search' : 'boat';
        loggers.iterable.error(`Error marking ${subject} as read:`, error);
      }
    };
    return {
      markSavedSearchAsRead: (id: string) => markAsRead('updatedSearchIds', id),
      markAllSavedSearchesAsRead: () => markAsRead('updatedSearchIds'),
      markUpdatedBoatAsRead: (id: string) => markAsRead('updatedBoatIds', id),
    };
  }, [queryClient]);

  return { ...data, ...operations };
};
