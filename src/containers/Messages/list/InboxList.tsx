/*
 * Loads the conversations and shows them as rows that can be pulled down to refresh. While there
 * are no rows, the query's state picks what stands in their place: a failure with a retry,
 * placeholders or the empty card. The pull is kept in local state, apart from the query, so that
 * background refetches stay invisible.
 */
import { useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { List } from '@/components/layout/List';
import { LoadFailure } from '@/components/messages/LoadFailure';
import { useConversations, type Conversation } from '@/queries/inbox';
import { legacyColors } from '@/theme';

import { InboxEmpty } from './InboxEmpty';
import { InboxMessageItem } from './InboxMessageItem';
import { InboxSkeleton } from './InboxSkeleton';

const messagesKeyExtractor = ({ publicId }: Conversation) => publicId;
const renderConversation = ({ item }: { item: Conversation }) => (
  <InboxMessageItem conversation={item} />
);
const Gap = () => <View style={styles.gap} />;

export const InboxList = () => {
  const { data, isError, isPaused, isPending, isRefetching, refetch } = useConversations();
  // The list also refreshes by itself, which nobody has to see.
  const [isPulled, setIsPulled] = useState(false);

  // The spinner needs both this flag and a running refetch. By default refetch resolves even when
  // the request fails, so the flag is cleared then as well.
  const refresh = async () => {
    setIsPulled(true);
    await refetch();
    setIsPulled(false);
  };

  // The failure must be tested first: offline on a first load, the query is both paused and
  // pending, and the placeholders would otherwise stay. A failed refetch over cached data is not
  // shown as a failure.
  const renderWithoutConversations = () => {
    // Without a connection the query waits instead of failing.
    if (!data && (isError || isPaused)) {
      return <LoadFailure what="Messages" retry={refetch} />;
    }
    return isPending ? <InboxSkeleton /> : <InboxEmpty />;
  };

  return (
    <View testID="inbox-list-container" style={styles.container}>
      <List
        testID="inbox-list"
        data={data}
        renderItem={renderConversation}
        keyExtractor={messagesKeyExtractor}
        ItemSeparatorComponent={Gap}
        ListEmptyComponent={renderWithoutConversations()}
        contentContainerStyle={styles.content}
        refreshControl={
          <RefreshControl
            testID="inbox-list-refresh-control"
            refreshing={isPulled && isRefetching}
            onRefresh={refresh}
            tintColor={legacyColors.black}
            colors={[legacyColors.black]}
          />
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: legacyColors.main },
  content: { paddingVertical: 16 },
  gap: { height: 6 },
});
