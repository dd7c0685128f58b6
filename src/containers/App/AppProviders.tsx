/*
 * Wraps App in the contexts it draws on. The nesting order matters, because a provider can use
 * only the contexts that stand outside it: AuthProvider sits within both the store and the query
 * cache, and App, as the innermost, reaches them all.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { MediaPermissionsProvider } from '@/containers/ImageSearch/MediaPermissionsProvider';
import { store } from '@/store';
import { AppThemeProvider } from '@/theme';
import { defaultAppParameters, RemoteConfigProvider } from '@/utils/remoteConfig';

import { App } from './App';
import { QueryProvider } from './QueryProvider';
import { AuthProvider } from './signIn/AuthProvider';

/**
 * A new provider needs the right depth: one that dispatches, for example, belongs inside
 * StoreProvider.
 */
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
