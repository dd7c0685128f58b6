import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { ResultsFilters } from '@/containers/Filters/ResultsFilters';
import { ImageRecognitionModal } from '@/containers/ImageSearch/modal/ImageRecognitionModal';
import { ImageRecognitionProvider } from '@/containers/ImageSearch/state/ImageRecognitionProvider';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { Wrapper } from '@/shared/components/layout/Wrapper';
import { BROWSE_BY_TYPE_TITLE } from '@/shared/slices/boats';
import { legacyColors } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { Announcement } from './Announcement';
import { BoatsNearYouSection } from './BoatsNearYouSection';
import { BrowseTypes } from './BrowseTypes';
import { HOME_CONTEXT } from './homeContext';
import { HomeSearch } from './HomeSearch';
import { HomeSection } from './HomeSection';
import { LikedBoatsSection } from './LikedBoatsSection';
import { RecentBoatsSection } from './RecentBoatsSection';
import { SavedSearchSection } from './SavedSearchSection';

export const HomePage = () => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const [showsFilters, setShowsFilters] = useState(false);

  return (
    <ScreenLayout>
      <ImageRecognitionProvider locationInAppContext={HOME_CONTEXT}>
        <ImageRecognitionModal />
        <ResultsFilters
          displayModal={showsFilters}
          handleClose={() => setShowsFilters(false)}
          defaultFilters
        />
        <ScrollView
          testID="home_view"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
          style={{ backgroundColor: isNLPSearchEnabled ? legacyColors.main : legacyColors.dark }}
        >
          <HomeSearch />
          <Wrapper>
            <HomeSection testID="browse_by_type" title={BROWSE_BY_TYPE_TITLE}>
              <BrowseTypes />
            </HomeSection>
            <SavedSearchSection />
            <LikedBoatsSection />
            <RecentBoatsSection onExplore={() => setShowsFilters(true)} />
            <BoatsNearYouSection />
          </Wrapper>
        </ScrollView>
        <Announcement />
      </ImageRecognitionProvider>
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
