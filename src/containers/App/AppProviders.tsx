import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { MediaPermissionsProvider } from '@/containers/ImageSearch/MediaPermissions';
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
              <MediaPermissionsProvider>
                <App />
              </MediaPermissionsProvider>
            </AuthProvider>
          </QueryProvider>
        </RemoteConfigProvider>
      </StoreProvider>
    </AppThemeProvider>
  </SafeAreaProvider>
);
