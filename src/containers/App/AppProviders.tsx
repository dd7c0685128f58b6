import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { store } from '@/store';
import { AppThemeProvider } from '@/theme';
import { defaultAppParameters, RemoteConfigProvider } from '@/utils/remoteConfig';

import { App } from './App';
import { AuthProvider } from './AuthProvider';
import { QueryProvider } from './QueryProvider';

export const AppProviders = () => (
  <SafeAreaProvider>
    <AppThemeProvider>
      <StoreProvider store={store}>
        <RemoteConfigProvider defaultAppParameters={defaultAppParameters}>
          <QueryProvider>
            <AuthProvider>
              <App />
            </AuthProvider>
          </QueryProvider>
        </RemoteConfigProvider>
      </StoreProvider>
    </AppThemeProvider>
  </SafeAreaProvider>
);
