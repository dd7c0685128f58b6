/*
 * Shows a titled horizontal strip of boat cards, with skeletons in place of the list while it
 * loads. The flags for a dealer's boats and for a saved search choose the list's name in
 * analytics, the header's link and the page that a selection is reported for. A press on a card
 * goes through one handler, which sends two events and then opens the listing. The component keeps
 * no state: data and the action for more boats come from the parent.
 */
import { memo, useCallback } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type ListRenderItem,
  type ViewProps,
} from 'react-native';
import { FlatList } from 'react-native-gesture-handler';

import { navigate, SCREENS } from '@/navigation';
import { legacyColors } from '@/theme';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import { getTag } from '@/utils/boats/tags';
import type { ListingSummary } from '@/utils/boats/types';

import { WrappedShimmerPlaceholder } from '../layout/WrappedShimmerPlaceholder';
import { Text } from '../texts/Text';
import { BoatDetailCard, type CardBoat } from './BoatDetailCard';

import { AdditionalBoatsHeader } from './AdditionalBoatsHeader';

const EMPTY_SEARCH_MESSAGE = 'There are no results for this saved search.';
/**
 * These serve only as keys. Three skeletons take 3 * 195 + 2 * 10 = 605 points, and the row cuts
 * off what does not fit.
 */
const SKELETONS = [0, 1, 2];

type AdditionalBoat = CardBoat & Pick<ListingSummary, 'sponsored' | 'status' | 'attributes'>;

interface AdditionalBoatsProps {
  data: readonly AdditionalBoat[];
  title?: string;
  actionTitle?: string;
  /** The other boats of one dealer: no link in the header. */
  isFromDealer?: boolean;
  isSavedSearch?: boolean;
  /**
   * Serves both the link in the header and the "View All" card.
   */
  onPressViewMore?: () => void;
  /** Adds the "View All" card at the end. */
  showViewMore?: boolean;
  testID?: string;
  skipHeaderRenderer?: boolean;
  contentContainerStyle?: ViewProps['style'];
  /** How far the cards may scroll out beyond the title, to the edges of the screen. */
  bleed?: number;
  isLoading?: boolean;
}

/**
 * A saved search wins if both flags are set. It gets the props before their defaults apply, which
 * is fine because a missing flag counts as false here too.
 */
const listName = ({ isSavedSearch, isFromDealer }: AdditionalBoatsProps) => {
  if (isSavedSearch) return 'saved search';
  return isFromDealer ? 'more from dealer slider' : 'similar boats';
};

/**
 * Defined outside the component so that the list gets the same component type on every render; an
 * inline one would be mounted anew each time.
 */
const Separator = () => <View style={styles.separator} />;

const LoadingCards = () => (
  <View style={styles.loading}>
    {SKELETONS.map((key) => (
      <WrappedShimmerPlaceholder key={key} shimmerStyle={styles.skeleton} />
    ))}
  </View>
);

/** A horizontal strip of further boats under a title. */
export const AdditionalBoats = memo(function AdditionalBoats(props: AdditionalBoatsProps) {
  const {
    data,
    title,
    actionTitle = 'View More',
    isFromDealer = false,
    isSavedSearch = false,
    onPressViewMore,
    showViewMore = false,
    testID = 'additional_boats',
    skipHeaderRenderer = false,
    contentContainerStyle,
    bleed = 0,
    isLoading = false,
  } = props;
  const itemListName = listName(props);

  // The first event depends on where the strip stands, the second names the boat details page in
  // either case. The index is the card's position in data, counted from 0.
  const handlePress = useCallback(
    (boat: AdditionalBoat, index: number) => {
      const boatId = String(boat.id);
      sendEvent(FIREBASE_EVENTS.SELECT_ITEM, {
        detailed_page_name: isSavedSearch
          ? DETAILED_PAGE.PROFILE_SCREEN
          : DETAILED_PAGE.BOAT_DETAILS,
        item_list_name: itemListName,
        items: [{ ...buildBoatProductFirebase(boat), index }],
      });
      sendEvent(FIREBASE_EVENTS.USER_ENGAGEMENT, {
        detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
        listing_id: boatId,
      });
      navigate(SCREENS.SINGLE_LISTING, { boatId });
    },
    [isSavedSearch, itemListName],
  );

  // The card hands only an id to onPress, so the closure supplies the whole boat and its index,
  // which the events need. The callback changes only with its dependencies, which spares the list
  // needless renders.
  const renderItem: ListRenderItem<AdditionalBoat> = useCallback(
    ({ item, index }) => (
      <BoatDetailCard
        boat={item}
        displayTag={getTag(item)}
        isFromSavedSearchCarousel={isSavedSearch}
        onPress={() => handlePress(item, index)}
      />
    ),
    [handlePress, isSavedSearch],
  );

  // Becomes false without the flag or without boats, and the list then gets no footer, so "View
  // All" does not stand beside the message for an empty list.
  const viewAll = showViewMore && data.length > 0 && (
    <TouchableOpacity
      testID="view-more-button"
      accessibilityRole="button"
      accessibilityLabel={`View All, ${title}`}
      onPress={onPressViewMore}
      style={styles.viewAll}
    >
      <Text style={styles.viewAllText}>View All</Text>
    </TouchableOpacity>
  );

  // The loading branch comes first, so the message about no results does not show while boats are
  // still on their way. Keys join id and index, which keeps them unique even if a boat occurs
  // twice. With a bleed of 16, the list reaches 16 points further out on both sides and its
  // padding moves the first card back under the title; a horizontal padding in
  // contentContainerStyle would replace that.
  return (
    <View testID={`${testID}_container`}>
      {!skipHeaderRenderer && (
        <AdditionalBoatsHeader
          title={title}
          actionTitle={actionTitle}
          hasAction={!isFromDealer}
          onPressViewMore={onPressViewMore}
          testID={testID}
        />
      )}
      {isLoading ? (
        <LoadingCards />
      ) : (
        <FlatList
          horizontal
          testID={`${testID}_list`}
          data={data}
          renderItem={renderItem}
          keyExtractor={({ id }, index) => `${id}-${index}`}
          initialNumToRender={2}
          showsHorizontalScrollIndicator
          style={{ marginHorizontal: -bleed }}
          contentContainerStyle={[{ paddingHorizontal: bleed }, contentContainerStyle]}
          ItemSeparatorComponent={Separator}
          ListFooterComponent={viewAll || undefined}
          ListEmptyComponent={<Text style={styles.empty}>{EMPTY_SEARCH_MESSAGE}</Text>}
        />
      )}
    </View>
  );
});

/**
 * The loading row is as high as a card's minimum height, 220, and a skeleton as wide as a card,
 * 195, so the layout moves little when the boats arrive.
 */
const styles = StyleSheet.create({
  separator: { width: 10 },
  loading: { flexDirection: 'row', gap: 10, height: 220, overflow: 'hidden' },
  skeleton: { width: 195, height: 185, borderRadius: 10 },
  viewAll: { width: 120, height: 180, alignItems: 'center', justifyContent: 'center' },
  viewAllText: {
    color: legacyColors.accent,
    fontSize: 18,
  },
  empty: {
    marginTop: 8,
    marginBottom: 16,
    color: legacyColors.font.light,
    fontSize: 16,
  },
});
