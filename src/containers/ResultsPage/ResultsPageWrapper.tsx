import { ScreenLayout } from '@/containers/ScreenLayout';

import { ResultsPage } from './ResultsPage';
import { ResultsPageScrollProvider } from './scroll';

export const ResultsPageWrapper = () => (
  <ScreenLayout>
    <ResultsPageScrollProvider>
      <ResultsPage />
    </ResultsPageScrollProvider>
  </ScreenLayout>
);
