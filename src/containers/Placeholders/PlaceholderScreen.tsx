import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { Header } from '@/shared/components/layout/Header';

import { TitlePage } from './TitlePage';

/** Stands for a screen that is still to come. */
export const PlaceholderScreen = ({ title }: { title: string }) => (
  <ScreenLayout>
    <Header title={title} capitaliseTitle={false} titleOnly />
    <TitlePage title={title} />
  </ScreenLayout>
);
