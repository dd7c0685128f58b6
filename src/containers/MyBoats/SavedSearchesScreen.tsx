/*
 * Lists the saved searches of an account, or shows an invitation to a guest. The searches come
 * from a query, while the ids of those with new matches and the handlers for opening, editing and
 * marking come from the page's context. Before the list can appear, the component passes through
 * failure, loading and empty states in that order. A button at the end of the list marks
 * everything as viewed.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { List } from '@/components/layout/List';
import { DoMoreCard } from '@/components/messages/DoMoreCard';
import { LoadFailure } from '@/components/messages/LoadFailure';
import { Text } from '@/components/texts/Text';
import { MY_BOATS_TABS } from '@/constants/texts';
import { NoneSaved, TYPES } from '@/containers/SavedSearches/NoneSaved';
import { SavedSearchRow } from '@/containers/SavedSearches/SavedSearchRow';
import { useSavedSearches } from '@/queries/savedSearches';
import { useIsGuest } from '@/store/hooks';
import { legacyColors } from '@/theme';
import {
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
  SITE_PLACE,
  useScreenEngagementTracking,
} from '@/utils/analytics';

import { useMyBoatsContext } from './MyBoatsContext';

const MarkAllAsViewedButton = ({ onPress }: { onPress: () => void }) => {
  // Reports the press before the parent's handler runs.
  const press = () => {
    sendEvent(FIREBASE_EVENTS.MARK_UPDATES_AS_VIEWED, {
      detailed_page_name: DETAILED_PAGE.SAVED_SEARCHES,
      ...SITE_PLACE.SAVED_SEARCH,
    });
    onPress();
  };
  return (
    <TouchableOpacity
      testID="mark_all_as_viewed_button"
      accessibilityRole="button"
      onPress={press}
      style={styles.markAll}
    >
      <Text style={styles.markAllText}>Mark all as viewed</Text>
    </TouchableOpacity>
  );
};

/** The saved searches of an account. */
const SavedSearches = () => {
  const { handleSearch, handleShowSavedSearchEdit, markAllSavedSearchesAsRead, updatedSearchIds } =
    useMyBoatsContext();
  // Undefined until the first load succeeds; an empty array is a real answer, an account without
  // searches.
  const { data: searches, isError, refetch } = useSavedSearches();

  // Must come before the loading check, which tests the same missing data and would otherwise show
  // a spinner after a failure. If searches are already there, an error does not hide them.
  if (!searches && isError) {
    return <LoadFailure what="Searches" retry={refetch} />;
  }
  if (!searches) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator testID="loading-indicator" size="large" color={legacyColors.accent} />
      </View>
    );
  }
  // Returning here also leaves out the "Mark all as viewed" button, which is the list's footer.
  if (searches.length === 0) return <NoneSaved type={TYPES.SEARCH} />;
  // The updated ids are `extraData` because the rows read them: after "Mark all as viewed" the
  // searches can be the same array, and the rows must still lose their marks. Ids are compared as
  // text, so a search with id 7 matches '7'.
  return (
    <List
      testID="saved_searches_view"
      data={searches}
      extraData={updatedSearchIds}
      keyExtractor={({ id }) => String(id)}
      // Or a row whose removal was refused would come back above the visible ones.
      maintainVisibleContentPosition={{ disabled: true }}
      contentContainerStyle={styles.content}
      ListFooterComponent={<MarkAllAsViewedButton onPress={markAllSavedSearchesAsRead} />}
      renderItem={({ item }) => (
        <SavedSearchRow
          search={item}
          hasNewMatches={updatedSearchIds.includes(String(item.id))}
          onPress={handleSearch}
          onPressEdit={handleShowSavedSearchEdit}
        />
      )}
    />
  );
};

/**
 * The guest check sits outside `SavedSearches`, so that its context and query hooks run for
 * accounts alone. Tracking takes in both.
 */
export const SavedSearchesScreen = () => {
  const isGuest = useIsGuest();
  useScreenEngagementTracking(DETAILED_PAGE.SAVED_SEARCHES, { tab: MY_BOATS_TABS.Saved });

  return isGuest ? <DoMoreCard /> : <SavedSearches />;
};

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  content: { paddingTop: 4, paddingBottom: 12 },
  markAll: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  markAllText: { color: legacyColors.color.softAccent, fontSize: 14 },
});
