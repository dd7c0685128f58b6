/*
 * Loads a boat and its related boats and shows them in a sheet that is pulled up over the screen.
 * The measured height of the outer view and the height reported by the header give the sheet its
 * two heights. Until there is a boat, shimmer bars fill the sheet and it can't be dragged or
 * toggled. When the sheet comes to rest in its other place, `handleSettle` passes that on to
 * analytics and to the state shared with footer and body.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { SlowNotice } from '@/components/messages/SlowNotice';
import { useBoat, useRelatedBoats } from '@/queries/boats';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { filterDuplicateBoats } from '@/utils/boats/details';
import { isDealer } from '@/utils/boats/sellerType';

import { darkShimmerColors, FOOTER_HEIGHT } from '../constants';
import { BoatDetailBody } from '../facts/BoatDetailBody';
import { BottomSheetState } from './dragRules';
import { usePullableContent } from './PullableContentProvider';
import { PullUpSheet } from './PullUpSheet';

/** How much of the screen the opened sheet covers. */
const SNAP_POINTS_FULL_HEIGHT = '85%';

/** Stands for the header: the title, the price, the payment and the place. */
const BoatDetailsLoading = () => (
  <View testID="boat_details_loading" style={styles.block}>
    <SlowNotice />
    <WrappedShimmerPlaceholder
      shimmerColors={darkShimmerColors}
      shimmerStyle={[styles.bar, styles.long]}
    />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.long]} />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.short]} />
    <WrappedShimmerPlaceholder shimmerStyle={[styles.bar, styles.short]} />
  </View>
);

/**
 * Used for the collapsed height until `onRenderHeader` reports the real one.
 */
const HEADER_HEIGHT_WHILE_LOADING = 150;
/**
 * `parseFloat` stops at the percent sign, so "85%" gives 85 and a share of 0.85.
 */
const EXPANDED_SHARE = parseFloat(SNAP_POINTS_FULL_HEIGHT) / 100;

/** The sheet with everything that is told about a boat. */
export const BoatDetailContent = ({ boatId }: { boatId: string }) => {
  const { data: boat, normalizedBoat, isPlaceholderData } = useBoat({ id: boatId });
  const { displayFooter, onChangeOpenHandle, onChangeScrollViewContentOffset } =
    usePullableContent();
  // 0 means not yet measured. The sheet is mounted only after the first layout, because
  // `usePullUpSheet` takes its starting position from the height it gets on its first render.
  const [areaHeight, setAreaHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(HEADER_HEIGHT_WHILE_LOADING);

  // An area 800 high gives an opened sheet of 680, which begins 120 below the top.
  const expandedHeight = areaHeight * EXPANDED_SHARE;

  const boatIds = boat?.moreBoats ?? [];
  const { data: related, isLoading } = useRelatedBoats({ enabled: boatIds.length > 0, boatIds });
  const moreBoats = useMemo(() => {
    if (!boat || isLoading) return { boats: [], areFromDealer: false };
    // Related boats come first. If none is left after the filter, the boat's own `similarBoats`
    // take their place and are not marked as the dealer's. During loading the list stays empty, so
    // that similar boats don't appear only to be replaced.
    const others = filterDuplicateBoats(boat, related ?? []);
    return others.length > 0
      ? { boats: others, areFromDealer: isDealer(boat.attributes) }
      : { boats: filterDuplicateBoats(boat, boat.similarBoats ?? []), areFromDealer: false };
  }, [boat, related, isLoading]);

  // `usePullUpSheet` calls this only when the place has changed, so a drag that ends where it
  // began sends no event.
  const handleSettle = (place: BottomSheetState) => {
    const isExpanded = place === BottomSheetState.EXPANDED;
    if (isExpanded) {
      sendEvent(FIREBASE_EVENTS.LISTING_DETAILS_EXPANDED, {
        detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
        action_type: 'tab navigation',
        action_label: 'pullable_tab',
        listing_id: String(boat?.id ?? ''),
      });
    } else {
      // Sets only the shared number; `settle` in `usePullUpSheet` scrolls the content itself back.
      // A leftover offset above 5 would make `getPlaceAfterDrag` treat the content as scrolled and
      // ignore a downward drag on it.
      onChangeScrollViewContentOffset(0);
      displayFooter.set(true);
    }
    onChangeOpenHandle(isExpanded);
  };

  return (
    <View
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}
    >
      {areaHeight > 0 && (
        <PullUpSheet
          top={areaHeight - expandedHeight}
          expandedHeight={expandedHeight}
          collapsedHeight={headerHeight + FOOTER_HEIGHT}
          isEnabled={Boolean(boat)}
          onSettle={handleSettle}
        >
          {boat && normalizedBoat ? (
            <BoatDetailBody
              boat={boat}
              normalizedBoat={normalizedBoat}
              moreBoats={moreBoats}
              isFromDealer={isDealer(boat.attributes)}
              isPlaceholderData={isPlaceholderData}
              onRenderHeader={setHeaderHeight}
            />
          ) : (
            <BoatDetailsLoading />
          )}
        </PullUpSheet>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingTop: 15 },
  bar: { height: 17, marginBottom: 12, borderRadius: 4 },
  long: { width: '100%' },
  short: { width: '65%' },
});
