import { ImageRecognitionModal, ImageRecognitionProvider } from '@/containers/ImageSearch';
import { ScreenLayout } from '@/containers/ScreenLayout';

import { ResultsPage } from './ResultsPage';
import { RESULTS_CONTEXT } from './ResultsSearchHeader';
import { ResultsPageScrollProvider } from './scroll';

export const ResultsPageWrapper = () => (
  <ScreenLayout>
    <ResultsPageScrollProvider>
      <ImageRecognitionProvider locationInAppContext={RESULTS_CONTEXT}>
        <ImageRecognitionModal />
        <ResultsPage />
      </ImageRecognitionProvider>
    </ResultsPageScrollProvider>
  </ScreenLayout>
);
