/*
 * Puts the results page and the image recognition modal side by side under the scroll and image
 * recognition providers, inside the screen layout, so both sit within reach of the same two
 * contexts; RESULTS_CONTEXT names the place.
 */
import { ImageRecognitionModal } from '@/containers/ImageSearch/modal/ImageRecognitionModal';
import { ImageRecognitionProvider } from '@/containers/ImageSearch/ImageRecognitionProvider';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';

import { RESULTS_CONTEXT } from './header/ResultsSearchHeader';
import { ResultsPageScrollProvider } from './header/HidingHeader';
import { ResultsPage } from './ResultsPage';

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
