import { TitlePage } from '@/containers/PlaceholderScreen/TitlePage';

export const LandingPage = () => <TitlePage title="Find your dream boat today!" />;
