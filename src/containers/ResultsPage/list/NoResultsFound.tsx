/*
 * Fills the place of the results when a search has found nothing: a notice with a button for a new
 * search, then two groups of other boats. It takes no props, since each group gets its boats and
 * its "View All" handler from a query hook.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { FurtherBoats } from '@/components/boats/FurtherBoats';
import { TapButton } from '@/components/buttons/TapButton';
import { Text } from '@/components/texts/Text';
import { startNewSearch } from '@/navigation';
import { useBoatsYouLiked } from '@/queries/boats';
import { useBoatsNearYou } from '@/queries/home';

const NO_RESULTS =
  "Sorry, we don't have any results matching your search. Please start a new search or continue browsing.";

export const NoResultsFound = () => {
  // Whatever the two hooks hold at the moment goes straight to `FurtherBoats`; nothing here waits
  // for them or checks for empty data.
  const { boatsNearYou, onViewMoreNearBoats } = useBoatsNearYou();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();

  return (
    <ScrollView testID="no_results_found_container" contentContainerStyle={styles.content}>
      <View style={styles.notice}>
        <Text style={styles.text}>{NO_RESULTS}</Text>
        <TapButton
          text="Start New Search"
          testID="start_new_search_button"
          handlePress={startNewSearch}
        />
      </View>
      <FurtherBoats
        title="Boats You Liked"
        testID="boats_you_like"
        actionTitle="View All"
        data={boatsYouLiked}
        onPressViewMore={onViewMoreLikedBoats}
      />
      <FurtherBoats
        title="Boats Near You"
        testID="boats_near_you"
        actionTitle="View All"
        data={boatsNearYou}
        onPressViewMore={onViewMoreNearBoats}
      />
    </ScrollView>
  );
};

/**
 * The side padding sits on `notice`, not on `content`, which leaves the boat groups the full
 * width.
 */
const styles = StyleSheet.create({
  content: { gap: 4, paddingBottom: 16 },
  notice: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  text: {
    fontSize: 17,
    lineHeight: 24,
  },
});
