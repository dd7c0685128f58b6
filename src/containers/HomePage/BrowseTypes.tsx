/*
 * Shows the boat types of the home feed as a grid of tiles and starts a search when one is
 * pressed. A press puts the type's name and query into the search state, reports the search
 * through two analytics calls and then opens the results. The feed decides what is drawn: a
 * failure with a retry, placeholder tiles while there are no types, or the tiles with a button
 * that expands and collapses them. Only the collapsed state is held here; the types and the window
 * size come from outside.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FlexRow } from '@/components/layout/FlexRow';
import { LoadingImage } from '@/components/pictures/LoadingImage';
import { Text } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { showResults } from '@/navigation';
import { useHomeData } from '@/queries/home';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setBrowseByType } from '@/store/slices/search';
import { legacyColors } from '@/theme';
import {
  DETAILED_PAGE,
  logSiteSearch,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';
import { SEARCH_TYPE, trackSearchApply } from '@/utils/marketing';
import { convertArrayToStringWithLimit, type BrowseTypeEntry } from '@/utils/search/typeClass';

import { SectionFailure } from './SectionFailure';

/** Starts a new search for the boats of a type. */
const useBrowseByType = () => {
  const dispatch = useAppDispatch();
  // The handler can be given a whole feed entry, but it reads only the name and the query.
  return ({ name, query }: Pick<BrowseTypeEntry, 'name' | 'query'>) => {
    // The search state is set before the results open, as showResults is given no arguments that
    // could carry the search.
    dispatch(setBrowseByType({ name, query }));
    // Not awaited, so reporting cannot hold up the results; the empty catch keeps a failed report
    // from becoming an unhandled rejection.
    trackSearchApply({
      screen: 'HomeSearch',
      search_type: SEARCH_TYPE.BROWSE,
      class: query.classes,
      type: [name],
    }).catch(() => {});
    // This report takes the classes as one string, where the one above takes them as they are.
    logSiteSearch({
      action_type: 'browse by type',
      product_class: convertArrayToStringWithLimit(query.classes),
      search_type: name,
      search_method: SearchMethods.Browse,
      source_page: SourcePages.Home,
      source_component: SourceComponents.BrowseTypes,
      detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
    }).catch(() => {});
    showResults();
  };
};

interface BoatItemProps {
  /** The label; none for a placeholder. */
  type?: string;
  handlePress?: () => void;
  image?: string;
  /** Whether the window is wider than high. */
  isWide: boolean;
}

/**
 * The image address is normalised for the tile size before loading. An entry without an image
 * keeps the spinner, yet can still be pressed if it has a handler.
 */
const BoatItem = ({ type = '', handlePress, image, isWide }: BoatItemProps) => (
  <TouchableOpacity
    testID={`${snakeCase(type)}_button`}
    accessibilityRole="button"
    activeOpacity={0.6}
    disabled={!handlePress}
    onPress={handlePress}
    style={[styles.tile, { flexBasis: isWide ? '33%' : '32%' }]}
  >
    {image ? (
      <LoadingImage
        source={normalizeBoatImageUrl(image, IMAGE_SIZES.TYPE_TILE)}
        style={[styles.picture, styles.circle]}
      />
    ) : (
      <View style={[styles.picture, styles.circle, styles.empty]}>
        <ActivityIndicator size="small" color={legacyColors.accent} />
      </View>
    )}
    <Text allowFontScaling={false} style={styles.label}>
      {type}
    </Text>
  </TouchableOpacity>
);

const FIRST_TILES = 3;
/**
 * Gives [0, 1, 2], which serve as the keys of the placeholder tiles.
 */
const PLACEHOLDERS = Array.from({ length: FIRST_TILES }, (_, index) => index);

/** The boat types as tiles: the first three, and the others on request. */
export const BrowseTypes = () => {
  const { data, isError, refetch } = useHomeData();
  const [collapsed, setCollapsed] = useState(true);
  // An 800 by 400 window is wide, a square one is not.
  const isWide = useAppSelector(({ app: { dimensions } }) => dimensions.width > dimensions.height);
  const browse = useBrowseByType();
  const types = data?.browseByType ?? [];
  const isMissing = types.length === 0;

  // Types that are already loaded stay on screen when a later fetch fails.
  if (isError && !data) return <SectionFailure what="Boat types" retry={refetch} />;

  // slice(0, undefined) keeps the whole list, so of 8 types 3 show when collapsed and 8 when
  // expanded.
  return (
    <View testID={isMissing ? 'loader' : undefined} style={styles.grid}>
      <FlexRow wrap style={styles.row}>
        {isMissing && PLACEHOLDERS.map((index) => <BoatItem key={index} isWide={isWide} />)}
        {types.slice(0, collapsed ? FIRST_TILES : undefined).map((entry) => (
          <BoatItem
            key={entry.name}
            type={entry.name}
            image={entry.imageUrl}
            isWide={isWide}
            handlePress={() => browse(entry)}
          />
        ))}
      </FlexRow>
      <View style={styles.divider} />
      {isMissing ? (
        <View style={styles.toggle} />
      ) : (
        <Button
          variant="secondary"
          text={collapsed ? 'view more' : 'view less'}
          handlePress={() => setCollapsed(!collapsed)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch' },
  row: { justifyContent: 'space-evenly' },
  divider: { height: 1, backgroundColor: legacyColors.border },
  // The room of the button that comes with the tiles.
  toggle: { height: 48 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    minHeight: 135,
    paddingTop: 10,
    marginBottom: 5,
  },
  picture: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 40 },
  empty: { backgroundColor: legacyColors.main },
  label: {
    color: legacyColors.font.light,
    fontSize: 14,
    paddingHorizontal: 6,
    textAlign: 'center',
  },
});
