import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStartImageSearch } from '@/containers/ImageSearch/useStartImageSearch';
import { HomeSearchModal } from '@/containers/SearchModal/HomeSearchModal';
import { useNLPSubmitPrompt } from '@/queries/prompt';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';
import { NLPOrigin } from '@/utils/analytics';
import { useImageRecognitionSearchFlag, useNLPSearchFlag } from '@/utils/remoteConfig';

import { HOME_CONTEXT } from './homeContext';
import { HomeHeader } from './HomeHeader';
import { HomeSearchBar } from './HomeSearchBar';
import { useApplyOption } from './useApplyOption';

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
});
