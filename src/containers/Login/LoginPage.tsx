import { TitlePage } from '@/containers/PlaceholderScreen/TitlePage';

export const LoginPage = () => <TitlePage title="Sign In" />;
