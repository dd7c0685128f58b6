/*
 * Shows a saved search as a row: its name, a badge for new matches, its criteria in one line and
 * its boats below. Pressing the name reports the search and opens its results, while pressing the
 * criteria reports an edit and opens the editor. The boats are loaded by a component of their own,
 * so their loading and failing leave the header usable. Where a press leads is up to the parent's
 * callbacks.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AdditionalBoats } from '@/components/boats/AdditionalBoats';
import { icons } from '@/components/icons';
import { ErrorButton } from '@/components/messages/ErrorButton';
import { Text } from '@/components/texts/Text';
import {
  useSavedSearchEntries,
  useSavedSearchResults,
  type SavedSearchRecord,
} from '@/queries/savedSearches';
import { legacyColors } from '@/theme';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  SEARCH_METHOD,
  SITE_PLACE,
  SOURCE_COMPONENT,
  SOURCE_PAGE,
} from '@/utils/analytics';
import { reportListAction } from '@/utils/analytics/reportListAction';
import { stringifySavedSearchEntries } from '@/utils/search/savedSearchCriteria';

import { UNNAMED } from './cardParts';

/**
 * The component tells what was pressed, either the badge link or the name of the search. Nobody
 * waits for the report, and its failure is dropped so that it can't disturb the navigation.
 */
const reportSearch = (component: string) => {
  logSiteSearch({
    ...SITE_PLACE.SAVED_SEARCH_LIST,
    detailed_page_name: DETAILED_PAGE.SAVED_SEARCHES,
    search_method: SEARCH_METHOD.SAVED_SEARCH,
    source_page: SOURCE_PAGE.SAVED_SEARCH,
    source_component: component,
    action_type: ACTION_TYPE.VIEW_SAVED_SEARCH,
  }).catch(() => {});
};

const reportEdit = () =>
  reportListAction(ACTION_TYPE.EDIT_SAVED_SEARCH, ACTION_LABEL.EDIT_SAVED_SEARCH);

interface Props {
  search: SavedSearchRecord;
  /**
   * Shows the badge, and also adds a second report when the results are opened.
   */
  hasNewMatches: boolean;
  onPress: (search: SavedSearchRecord) => void;
  onPressEdit: (search: SavedSearchRecord) => void;
}

/** The newest boats of a saved search. */
const Results = ({ search, onPress }: Pick<Props, 'search' | 'onPress'>) => {
  // The query runs per row, so each saved search loads and retries by itself.
  const { data, isError, retry } = useSavedSearchResults(search);
  // The error takes the place of the boats only if there are none to show. Boats that were loaded
  // before stay visible when a later request fails.
  if (!data && isError) {
    return (
      <ErrorButton
        message="Trouble Loading Boats."
        actionText="Try Again?"
        handlePress={() => void retry()}
      />
    );
  }
  // Until data arrives the list is empty and marked as loading; an empty array that did arrive
  // counts as loaded. "View more" calls onPress directly and so skips the reports that a press on
  // the name sends.
  return (
    <AdditionalBoats
      title={search.name || UNNAMED}
      data={data ?? []}
      isLoading={!data}
      isSavedSearch
      skipHeaderRenderer
      showViewMore
      onPressViewMore={() => onPress(search)}
      contentContainerStyle={styles.results}
    />
  );
};

/** A saved search with what it asks for and what is new in it. */
export const SavedSearchRow = memo(function SavedSearchRow({
  search,
  hasNewMatches,
  onPress,
  onPressEdit,
}: Props) {
  const entries = useSavedSearchEntries(search);
  const name = search.name || UNNAMED;

  // With new matches two reports go out, first for the badge and then for the name; otherwise only
  // the one for the name. Both are started before the parent navigates.
  const openResults = () => {
    if (hasNewMatches) reportSearch(SOURCE_COMPONENT.UPDATED_BOATS_BADGE_LINK);
    reportSearch(name);
    onPress(search);
  };
  const edit = () => {
    reportEdit();
    onPressEdit(search);
  };

  // The key on Results mounts it anew if this row receives another search, so nothing held for the
  // old one carries over. The badge is not pressable itself; it stands beside the name's button.
  return (
    <View style={styles.row}>
      <View testID="saved-searches-carousel-header" style={styles.header}>
        <Pressable testID="search-button" role="button" onPress={openResults} style={styles.name}>
          <Text numberOfLines={1} style={styles.title}>
            {name}
          </Text>
          <icons.RightArrowIcon width={16} height={16} />
        </Pressable>
        {hasNewMatches && (
          <View testID="new-matches-badge" style={styles.badge}>
            <Text testID="new-matches-text" style={styles.badgeText}>
              New Matches
            </Text>
          </View>
        )}
      </View>
      <Pressable
        testID={`saved-search-carousel-item-${search.id}`}
        role="button"
        hitSlop={9}
        onPress={edit}
        style={styles.criteria}
      >
        <Text numberOfLines={1} ellipsizeMode="tail" style={styles.criteriaText}>
          {stringifySavedSearchEntries(entries)}
        </Text>
        <View testID="edit-icon-container" role="img" aria-label="Edit">
          <icons.EditIcon size={17} />
        </View>
      </Pressable>
      <Results key={search.id} search={search} onPress={onPress} />
    </View>
  );
});

const { color } = legacyColors;

/**
 * The criteria line is at least 30 high, and its hitSlop of 9 above and below makes that 48 to the
 * touch, the same as the minimum height of the name.
 */
const styles = StyleSheet.create({
  row: { paddingBottom: 20 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  title: { flexShrink: 1, fontSize: 18, fontWeight: '600' },
  badge: {
    minHeight: 22,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 11,
    backgroundColor: color.secondary,
  },
  badgeText: { color: color.white, fontSize: 12, fontWeight: '500' },
  criteria: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 30,
    marginHorizontal: 12,
    marginBottom: 12,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: color.lightBlueBackground,
  },
  criteriaText: { flex: 1, fontSize: 16 },
  results: { paddingHorizontal: 12 },
});
