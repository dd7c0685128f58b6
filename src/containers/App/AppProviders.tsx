import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { store } from '@/store';
import { AppThemeProvider } from '@/theme';
import { defaultAppParameters, RemoteConfigProvider } from '@/utils/remoteConfig';

import { App } from './App';
import { QueryProvider } from './QueryProvider';

export const AppProviders = () => (
  <SafeAreaProvider>
    <AppThemeProvider>
      <StoreProvider store={store}>
        <RemoteConfigProvider defaultAppParameters={defaultAppParameters}>
          <QueryProvider>
            <App />
          </QueryProvider>
        </RemoteConfigProvider>
      </StoreProvider>
    </AppThemeProvider>
  </SafeAreaProvider>
);
