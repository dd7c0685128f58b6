/*
 * Merges found, sponsored and spotlight boats into one list and draws it with endless loading. The
 * merged array decides what stands in the frame: skeleton, error, "no results" or the list itself.
 * The spotlight hook supplies the map of ads, which picks a card's tag, and the handler that
 * watches which cards come into view. Loading pages, opening a boat and explaining a payment are
 * left to the caller's handlers.
 */
import type { ListRenderItem } from '@shopify/flash-list';
import { memo, useCallback, useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollViewProps, type ViewProps } from 'react-native';
import { createAnimatedComponent } from 'react-native-reanimated';

import { BoatResultCard, hasPayment } from '@/components/boats/BoatResultCard';
import { DynamicFooter, LoadingCard } from '@/components/boats/DynamicFooter';
import { List } from '@/components/layout/List';
import { legacyColors } from '@/theme';
import {
  getSpotlightAdTag,
  placeSpotlightAds,
  trackSpotlightAdClick,
  type SpotlightAd,
} from '@/utils/ads';
import type { ListingSummary } from '@/utils/boats/types';

import { NoResultsFound } from './NoResultsFound';
import { renderScrollComponent } from './renderScrollComponent';
import { useSpotlightAdViews, VIEWABILITY_CONFIG } from './useSpotlightAdViews';

interface SearchResultsListProps {
  /** The records of all loaded pages. */
  data: readonly ListingSummary[];
  sponsoredData?: readonly ListingSummary[];
  spotlightAds?: readonly SpotlightAd[];
  /** Another search begins at the top of the list. */
  searchId?: number;
  isInitialLoading?: boolean;
  isLoadingNextPage?: boolean;
  /**
   * Leaves the list on screen; it only tells the spotlight hook that the ads are being fetched
   * anew.
   */
  isRefetching?: boolean;
  /**
   * Shown below the boats if there are some, otherwise in place of the list.
   */
  nextPageError?: string;
  onEndReached: () => void;
  onRetryNextPage?: () => void;
  onPressBoat: (boat: ListingSummary, index: number) => void;
  onPressMonthlyPayment: (boat: ListingSummary) => void;
  /** The tag of a card that is no spotlight ad. */
  getDisplayTag?: (boat: ListingSummary) => string | undefined;
  containerStyle?: ViewProps['style'];
  cardContainerStyle?: ViewProps['style'];
  renderFooter?: (card: { boat: ListingSummary; iteration: number }) => ReactNode;
  testID?: string;
  onScroll?: ScrollViewProps['onScroll'];
  isLargerHeart?: boolean;
}

/**
 * Wrapped at module level, since a component type created during render would remount the list
 * each time.
 */
const AnimatedList = createAnimatedComponent(List<SpotlightAd>);
/** How many screens before its end the list asks for the next page. */
const NEAR_END = 2;
/**
 * One shared array as default: a fresh `[]` on each render would rebuild the merged boats, the map
 * of ads and `renderItem`.
 */
const NONE: never[] = [];
const doNothing = () => {};
/**
 * Built from the position, so a listing that occurs twice still has two different keys. A key thus
 * names a place and not a boat.
 */
const keyOf = (_boat: ListingSummary, index: number) => `search_result_item-${index}`;
/** The item type for recycling: cards with and without a payment line have different views. */
const typeOf = (boat: SpotlightAd) => (hasPayment(boat) ? 'financed' : 'plain');

/** The results of a search, promoted listings first. Redrawn only for what it shows. */
export const SearchResultsList = memo(function SearchResultsList({
  data,
  sponsoredData = NONE,
  spotlightAds = NONE,
  searchId,
  isInitialLoading = false,
  isLoadingNextPage = false,
  isRefetching = false,
  nextPageError,
  onEndReached,
  onRetryNextPage = doNothing,
  onPressBoat,
  onPressMonthlyPayment,
  getDisplayTag,
  containerStyle,
  cardContainerStyle,
  renderFooter,
  testID = 'search_results_list',
  onScroll,
  isLargerHeart = true,
}: SearchResultsListProps) {
  const boats = useMemo(
    () => placeSpotlightAds(data, sponsoredData, spotlightAds),
    [data, sponsoredData, spotlightAds],
  );
  const { adsById, handleViewableItemsChanged } = useSpotlightAdViews({
    spotlightAds,
    isFetching: isInitialLoading || isRefetching,
  });

  const handlePress = useCallback(
    (boat: SpotlightAd, index: number) => {
      // Boats without `actions` are not reported. The report is not awaited, so opening the boat
      // does not wait for it.
      if (boat.actions) void trackSpotlightAdClick(boat);
      onPressBoat(boat, index);
    },
    [onPressBoat],
  );

  // Ids are compared as text because the map's keys are strings: an id of 42 is looked up as "42".
  // A new identity of this callback redraws the cards, so callers should pass stable handlers.
  const renderItem: ListRenderItem<SpotlightAd> = useCallback(
    ({ item, index }) => (
      <BoatResultCard
        boat={item}
        iteration={index}
        displayTag={adsById.has(String(item.id)) ? getSpotlightAdTag(item) : getDisplayTag?.(item)}
        onPress={handlePress}
        onPressMonthlyPayment={onPressMonthlyPayment}
        renderFooter={renderFooter}
        isLargerHeart={isLargerHeart}
        cardContainerStyle={cardContainerStyle}
      />
    ),
    [
      adsById,
      getDisplayTag,
      handlePress,
      onPressMonthlyPayment,
      renderFooter,
      isLargerHeart,
      cardContainerStyle,
    ],
  );

  // Used in two places: below the list, and alone when the first search fails.
  const footer = (
    <DynamicFooter
      hasBoats={boats.length > 0}
      isLoading={isLoadingNextPage}
      nextPageError={nextPageError}
      getNextPage={onRetryNextPage}
    />
  );

  const renderContent = () => {
    // Must come first: during the first load there may be no boats yet, and the next check would
    // announce "no results".
    if (isInitialLoading) return <LoadingCard />;
    // A failed search shows its error, not the "no results" message.
    if (boats.length === 0) {
      return nextPageError ? <View style={styles.failure}>{footer}</View> : <NoResultsFound />;
    }
    // A new `searchId` changes the key and remounts the list, which puts it back at the top; more
    // pages of the same search keep the position.
    return (
      <AnimatedList
        key={searchId}
        testID={testID}
        data={boats}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={typeOf}
        renderScrollComponent={renderScrollComponent}
        onScroll={onScroll}
        onEndReached={onEndReached}
        onEndReachedThreshold={NEAR_END}
        viewabilityConfig={VIEWABILITY_CONFIG}
        onViewableItemsChanged={handleViewableItemsChanged}
        ListFooterComponent={footer}
      />
    );
  };

  return <View style={[styles.frame, containerStyle]}>{renderContent()}</View>;
});

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: legacyColors.main },
  failure: { paddingTop: 24 },
});
