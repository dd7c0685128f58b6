/*
 * Shows a notice, three rows of other boats and a button that starts a new search. Each row has
 * its own hook, which supplies both the list and the handler for "view more", so the rows load
 * independently of each other. Of the three, the similar boats are the ones that depend on the
 * boat that was asked for.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FurtherBoats } from '@/components/boats/FurtherBoats';
import { TapButton } from '@/components/buttons/TapButton';
import { Text } from '@/components/texts/Text';
import { startNewSearch } from '@/navigation';
import { useBoatsYouLiked, useSimilarBoats } from '@/queries/boats';
import { useBoatsNearYou } from '@/queries/home';
import { legacyColors } from '@/theme';

const NOT_AVAILABLE =
  'Sorry, this boat is no longer available. See other options or start a new search.';

/** In place of a boat that is no longer for sale: others, and a new search. */
export const NoBoatFound = ({ boatId }: { boatId: string }) => {
  // The id still serves to find similar boats although the boat itself is no longer available.
  const { similarBoats, onViewMoreSimilarBoats } = useSimilarBoats(boatId);
  const { boatsNearYou, onViewMoreNearBoats } = useBoatsNearYou();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();

  // Nothing here checks whether a list is empty or still loading: the rows are rendered in either
  // case, and FurtherBoats decides what to show then.
  return (
    <ScrollView style={styles.page}>
      <Text style={styles.notice}>{NOT_AVAILABLE}</Text>
      <View style={styles.rows}>
        <FurtherBoats
          title="Similar Boats"
          testID="similar_boats"
          data={similarBoats}
          onPressViewMore={onViewMoreSimilarBoats}
        />
        <FurtherBoats
          title="Boats Near You"
          testID="boats_near_you"
          data={boatsNearYou}
          onPressViewMore={onViewMoreNearBoats}
        />
        <FurtherBoats
          title="Boats You Liked"
          testID="boats_you_like"
          data={boatsYouLiked}
          onPressViewMore={onViewMoreLikedBoats}
        />
      </View>
      <View style={styles.search}>
        <TapButton
          text="Start New Search"
          testID="start_new_search_button"
          handlePress={startNewSearch}
        />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.main },
  notice: {
    margin: 16,
    fontSize: 17,
    lineHeight: 24,
  },
  rows: { gap: 4 },
  search: { padding: 16, backgroundColor: legacyColors.card },
});
