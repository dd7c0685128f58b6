/*
 * Shows the search band of the home page and runs the search that is chosen from it. Pressing the
 * field opens a modal; an option picked there is applied to the search state and the results are
 * opened, while a typed prompt goes to the prompt hook, which is given the function that closes
 * the modal. The camera skips the modal and starts an image search. Two remote flags decide the
 * band's colour and where the camera appears.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ImageRecognitionButton } from '@/containers/ImageSearch/cameraButtons';
import { STARTING_PAGES } from '@/containers/ImageSearch/startingPages';
import { useStartImageSearch } from '@/containers/ImageSearch/useStartImageSearch';
import { HomeSearchModal } from '@/containers/SearchModal/HomeSearchModal';
import { SearchFieldButton } from '@/containers/SearchModal/SearchFieldButton';
import { applySearchOption, type HomeSearchOption } from '@/containers/SearchModal/searchOptions';
import { showResults } from '@/navigation';
import { useNLPSubmitPrompt } from '@/queries/prompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { SEARCH_TYPE, trackSearchApply } from '@/utils/marketing';
import { useImageRecognitionSearchFlag, useNLPSearchFlag } from '@/utils/remoteConfig';

/**
 * Sends one picked make through both analytics calls. Neither is awaited and their rejections are
 * dropped, so the search goes on regardless.
 */
const reportMake = (make: string) => {
  logSiteSearch({
    action_type: ACTION_TYPE.INTERNAL_SEARCH,
    product_make: make,
    search_method: SearchMethods.SimpleSearch,
    source_page: SourcePages.Home,
    source_component: SourceComponents.HomeSearchForm,
    detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
  }).catch(() => {});
  trackSearchApply({
    screen: 'HomeSearch',
    make: [make],
    search_type: SEARCH_TYPE.HOME_SEARCH,
  }).catch(() => {});
};

/** Searches for what was picked in the search modal. */
const useApplyOption = () => {
  const dispatch = useAppDispatch();
  return (option: HomeSearchOption) => {
    // The option is applied before showResults, which gets no arguments and so cannot carry the
    // search itself.
    const { multiFacetedBoatTypeClass } = dispatch(applySearchOption(option));
    // The title counts as a make only when the dispatch gave no multiFacetedBoatTypeClass;
    // otherwise nothing is reported here.
    if (!multiFacetedBoatTypeClass) reportMake(option.title);
    showResults();
  };
};

/** Where most searches begin. */
export const HomeSearch = () => {
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { isImageRecognitionSearchEnabled } = useImageRecognitionSearchFlag();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const applyOption = useApplyOption();
  const startImageSearch = useStartImageSearch(STARTING_PAGES.home);
  const { handleNLPSubmitPrompt } = useNLPSubmitPrompt(close, NLPOrigin.Home);

  // With image search on, the field gets the camera handler in either mode, but the separate
  // button is drawn only while NLP search is off. With image search off there is neither a handler
  // nor a button.
  return (
    <>
      <View
        testID="home_header"
        style={[
          styles.band,
          { backgroundColor: isNLPSearchEnabled ? legacyColors.main : legacyColors.dark },
        ]}
      >
        <SearchFieldButton
          testID="search_boat_makes"
          searchTerm={searchTerm}
          onPress={() => setIsOpen(true)}
          onPressImageRecognition={isImageRecognitionSearchEnabled ? startImageSearch : undefined}
          style={styles.press}
        />
        {!isNLPSearchEnabled && isImageRecognitionSearchEnabled && (
          <ImageRecognitionButton onPress={startImageSearch} />
        )}
      </View>
      <View style={styles.gap} />
      <HomeSearchModal
        visible={isOpen}
        handleCancel={close}
        onPress={applyOption}
        onNLPSubmitPrompt={handleNLPSubmitPrompt}
      />
    </>
  );
};

const styles = StyleSheet.create({
  gap: { height: 5, backgroundColor: legacyColors.main },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 70,
    paddingHorizontal: 15,
  },
  press: { flex: 1 },
});
