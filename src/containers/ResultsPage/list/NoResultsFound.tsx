import { ScrollView, StyleSheet, View } from 'react-native';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { useBoatsYouLiked } from '@/queries/boats';
import { useBoatsNearYou } from '@/queries/home';
import { AdditionalBoats } from '@/shared/components/boats/AdditionalBoats';
import { TapButton } from '@/shared/components/buttons/TapButton';
import { Text } from '@/shared/components/texts/Text';
import { legacyColors } from '@/theme';

const startNewSearch = () =>
  navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS, params: { openFilters: true } });

/** What helps on when a search finds nothing. */
const useNoResultsFound = () => {
  const { boatsNearYou, onViewMoreNearBoats } = useBoatsNearYou();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();
  return {
    data: { boatsNearYou, boatsYouLiked },
    onViewMoreLikedBoats,
    onViewMoreNearBoats,
    onHandleNewSearch: startNewSearch,
  };
};

const NO_RESULTS =
  "Sorry, we don't have any results matching your search. Please start a new search or continue browsing.";

const INSET = 16;

export const NoResultsFound = () => {
  const {
    data: { boatsNearYou, boatsYouLiked },
    onViewMoreLikedBoats,
    onViewMoreNearBoats,
    onHandleNewSearch,
  } = useNoResultsFound();

  return (
    <ScrollView testID="no_results_found_container" contentContainerStyle={styles.content}>
      <View style={styles.notice}>
        <Text style={styles.text}>{NO_RESULTS}</Text>
        <TapButton
          text="Start New Search"
          testID="start_new_search_button"
          handlePress={onHandleNewSearch}
        />
      </View>
      {boatsYouLiked.length > 0 && (
        <View style={styles.boats}>
          <AdditionalBoats
            title="Boats You Liked"
            testID="boats_you_like"
            actionTitle="View All"
            data={boatsYouLiked}
            onPressViewMore={onViewMoreLikedBoats}
            bleed={INSET}
          />
        </View>
      )}
      {boatsNearYou.length > 0 && (
        <View style={styles.boats}>
          <AdditionalBoats
            title="Boats Near You"
            testID="boats_near_you"
            actionTitle="View All"
            data={boatsNearYou}
            onPressViewMore={onViewMoreNearBoats}
            bleed={INSET}
          />
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  content: { gap: 4, paddingBottom: 16 },
  notice: { gap: 20, paddingHorizontal: 16, paddingVertical: 24 },
  text: {
    fontSize: 17,
    lineHeight: 24,
  },
  boats: { paddingHorizontal: INSET, paddingBottom: 16, backgroundColor: legacyColors.card },
});
