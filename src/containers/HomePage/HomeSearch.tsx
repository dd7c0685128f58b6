import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ImageRecognitionButton } from '@/containers/ImageSearch/cameraButtons';
import { useStartImageSearch } from '@/containers/ImageSearch/useStartImageSearch';
import { HomeSearchModal } from '@/containers/SearchModal/HomeSearchModal';
import { SearchFieldButton } from '@/containers/SearchModal/SearchFieldButton';
import { applySearchOption, type HomeSearchOption } from '@/containers/SearchModal/searchOptions';
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { useNLPSubmitPrompt } from '@/queries/prompt';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SITE_SECTION,
  SITE_SUBSECTION,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { SEARCH_TYPE, trackSearchApply } from '@/utils/marketing';
import { useImageRecognitionSearchFlag, useNLPSearchFlag } from '@/utils/remoteConfig';

/** The home page in the events of the image search. */
export const HOME_CONTEXT = {
  page: DETAILED_PAGE.HOME_SCREEN,
  section: SITE_SECTION.HOME,
  subsection: SITE_SUBSECTION.HOME,
};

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
    const { multiFacetedBoatTypeClass } = dispatch(applySearchOption(option));
    if (!multiFacetedBoatTypeClass) reportMake(option.title);
    navigate(SCREENS.MAIN_TABS, {
      screen: TAB_NAMES.RESULTS,
      params: { searchTerm: option.title },
    });
  };
};

/** The band at the top of the home page, light when `active`. */
const HomeHeader = ({ active = false, style, ...view }: ViewProps & { active?: boolean }) => (
  <View
    testID="home_header"
    {...view}
    style={[
      styles.band,
      { backgroundColor: active ? legacyColors.main : legacyColors.dark },
      style,
    ]}
  />
);

interface HomeSearchBarProps {
  searchTerm: string;
  onPress: () => void;
  /** Without it there is no camera. */
  onPressImageRecognition?: () => void;
  testID?: string;
}

/** A field that only looks like one, and the camera. */
const HomeSearchBar = ({
  searchTerm,
  onPress,
  onPressImageRecognition,
  testID = 'home_search_bar',
}: HomeSearchBarProps) => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();

  return (
    <View style={styles.row}>
      <SearchFieldButton
        testID={testID}
        searchTerm={searchTerm}
        onPress={onPress}
        onPressImageRecognition={onPressImageRecognition}
        style={styles.press}
      />
      {!isNLPSearchEnabled && onPressImageRecognition && (
        <ImageRecognitionButton onPress={onPressImageRecognition} />
      )}
    </View>
  );
};

/** Where most searches begin. */
export const HomeSearch = () => {
  const searchTerm = useAppSelector(({ search }) => search.searchTerm);
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { isImageRecognitionSearchEnabled } = useImageRecognitionSearchFlag();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const applyOption = useApplyOption();
  const startImageSearch = useStartImageSearch(HOME_CONTEXT);
  const { handleNLPSubmitPrompt } = useNLPSubmitPrompt(close, NLPOrigin.Home);

  return (
    <>
      <HomeHeader active={isNLPSearchEnabled} accessibilityLabel="Quaymart Logo Text">
        <HomeSearchBar
          testID="search_boat_makes"
          searchTerm={searchTerm}
          onPress={() => setIsOpen(true)}
          onPressImageRecognition={isImageRecognitionSearchEnabled ? startImageSearch : undefined}
        />
      </HomeHeader>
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
    justifyContent: 'center',
    height: 70,
    paddingHorizontal: 15,
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  press: { flex: 1 },
});
