/*
 * Shows the liked boats with a sort button above them, or an invitation to a guest. The boats come
 * from a query and the order from the store; pressing the button or a boat calls the page's
 * handlers from the context. While a new order loads, the old boats stay as placeholder data, and
 * a small piece of local state delays the list's reset until the new ones arrive.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LoadingCard } from '@/components/boats/DynamicFooter';
import { icons } from '@/components/icons';
import { DoMoreCard } from '@/components/messages/DoMoreCard';
import { LoadFailure } from '@/components/messages/LoadFailure';
import { MY_BOATS_TABS } from '@/constants/texts';
import { NoneSaved } from '@/containers/SavedSearches/NoneSaved';
import { useLikedBoats } from '@/queries/boats';
import { useAppSelector, useIsGuest } from '@/store/hooks';
import { ThemedText, useStyles, useTheme, type Theme } from '@/theme';
import { DETAILED_PAGE, useScreenEngagementTracking } from '@/utils/analytics';
import { MY_BOATS_SORT_OPTIONS } from '@/utils/search/sortOptions';

import { LikedBoatsList } from './LikedBoatsList';
import { useMyBoatsContext } from './MyBoatsContext';

const SortButton = ({ currentSort, onPress }: { currentSort: string; onPress: () => void }) => {
  const { colors } = useTheme();
  // Built from the theme, these hide the module's `styles` of the same name, which `LikedBoats`
  // uses.
  const styles = useStyles(createStyles);
  return (
    <Pressable testID="sort_button" role="button" onPress={onPress} style={styles.sort}>
      <icons.SortSearchIcon size={12} />
      <ThemedText variant="smallDefault" color={colors.link.text.default}>
        {MY_BOATS_SORT_OPTIONS[currentSort]}
      </ThemedText>
    </Pressable>
  );
};

/** The liked boats of an account. */
const LikedBoats = () => {
  const { handleOnItemPress, handleSortButtonPress, updatedBoatIds } = useMyBoatsContext();
  const { data, isError, isPlaceholderData, refetch } = useLikedBoats();
  const sort = useAppSelector(({ app }) => app.likedBoatsSort);
  // Boats in a new order begin at the top; until they are there, the old ones stay.
  const [shownSort, setShownSort] = useState(sort);
  // Setting state during render makes React render again at once, before the old list can be shown
  // with new boats. The comparison ends the loop. On a change from order A to B the key stays A
  // while A's boats are placeholders; when B's arrive the key becomes B, and the list is mounted
  // afresh at its top.
  if (shownSort !== sort && !isPlaceholderData) setShownSort(sort);

  // Missing data is not an empty list: undefined does not equal 0, so loading and failure go on to
  // the branches below.
  if (data?.boats.length === 0) return <NoneSaved />;
  return (
    <View style={styles.page}>
      <SortButton currentSort={sort} onPress={handleSortButtonPress} />
      {data && (
        <LikedBoatsList
          key={shownSort}
          likedBoats={data.boats}
          onItemPress={handleOnItemPress}
          boatsWithUpdates={updatedBoatIds}
        />
      )}
      {/* The sort button stays after a failure: another order may still be cached. */}
      {!data && (isError ? <LoadFailure what="Boats" retry={refetch} /> : <LoadingCard />)}
    </View>
  );
};

/**
 * The visit is tracked for guests as well. `LikedBoats` is a component of its own so that its
 * hooks do not run for them.
 */
export const SavedBoatsScreen = () => {
  const isGuest = useIsGuest();
  useScreenEngagementTracking(DETAILED_PAGE.SAVED_BOAT_LIST, { tab: MY_BOATS_TABS.Liked });

  return isGuest ? <DoMoreCard /> : <LikedBoats />;
};

const styles = StyleSheet.create({ page: { flex: 1 } });

const createStyles = ({ primitives, spacing }: Theme) =>
  StyleSheet.create({
    sort: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      minHeight: 48,
      paddingHorizontal: spacing.s12,
      backgroundColor: primitives.colors.neutral[25],
    },
  });
