/*
 * Lays out the home page: a scrolling column with the search band first and the sections below it,
 * and beside that column the filters, the image search modal and the announcement. The image
 * recognition provider encloses them all, so the search band and the modal both sit inside it. The
 * page itself keeps only whether the filters are shown; the recent boats section opens them
 * through its callback, and the filters ask to be closed through theirs.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { PageWrapper } from '@/components/layout/PageWrapper';
import { Popup } from '@/components/sheets/Popup';
import { ResultsFilters } from '@/containers/Filters/ResultsFilters';
import { ImageRecognitionProvider } from '@/containers/ImageSearch/ImageRecognitionProvider';
import { ImageRecognitionModal } from '@/containers/ImageSearch/modal/ImageRecognitionModal';
import { STARTING_PAGES } from '@/containers/ImageSearch/startingPages';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { useActions, useAppSelector } from '@/store/hooks';
import { setPopup } from '@/store/slices/boats';
import { legacyColors } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

import { BoatsNearYouSection } from './BoatsNearYouSection';
import { BrowseTypes } from './BrowseTypes';
import { HomeSearch } from './HomeSearch';
import { HomeSection } from './HomeSection';
import { LikedBoatsSection } from './LikedBoatsSection';
import { RecentBoatsSection } from './RecentBoatsSection';
import { SavedSearchSection } from './SavedSearchSection';

/** The site's announcement, until it was read. */
const Announcement = () => {
  const { id, title, message, imageUrl, hide } = useAppSelector(({ boats }) => boats.popupMessage);
  const setMessage = useActions(setPopup);
  // Tests for undefined and null rather than for any falsy value, so an id of 0 still shows.
  if (id === undefined || id === null) return null;
  // Closing sends the same id back with emptied content and hide set to true, rather than clearing
  // the id.
  return (
    <Popup
      id={id}
      title={title}
      message={message}
      imageUrl={imageUrl}
      hide={hide}
      onClose={() => setMessage({ id, title: null, message: null, imageUrl: '', hide: true })}
    />
  );
};

export const HomePage = () => {
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  // Held here because the filters sit outside the scroll view while the section that opens them is
  // inside it.
  const [showsFilters, setShowsFilters] = useState(false);

  return (
    <ScreenLayout>
      <ImageRecognitionProvider locationInAppContext={STARTING_PAGES.home}>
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
          <PageWrapper>
            <HomeSection testID="browse_by_type" title="Browse By Type">
              <BrowseTypes />
            </HomeSection>
            <SavedSearchSection />
            <LikedBoatsSection />
            <RecentBoatsSection onExplore={() => setShowsFilters(true)} />
            <BoatsNearYouSection />
          </PageWrapper>
        </ScrollView>
        <Announcement />
      </ImageRecognitionProvider>
    </ScreenLayout>
  );
};

/**
 * Lets short content fill the height of the scroll view.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
