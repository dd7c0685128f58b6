import { createStaticNavigation } from '@react-navigation/native';

import { navigationRef } from '@/navigation';

import { RootStack } from './RootStack';

const Navigation = createStaticNavigation(RootStack);

export const App = () => <Navigation ref={navigationRef} documentTitle={{ enabled: false }} />;
