/*
 * Draws the outermost tree of the app: gesture and keyboard handling around everything, then the
 * providers with App inside. The press shield, the toasts and the platform host are siblings
 * placed after AppProviders, so they come later in the drawing order. For the same reason they
 * cannot read the contexts set up in there, such as the store or the theme.
 */
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { ToastWithConfig } from '@/components/messages/ToastWithConfig';
import { PressShield } from '@/components/sheets/PressShield';
import { MediaPermissionsProvider } from '@/containers/ImageSearch/MediaPermissionsProvider';
import { ErrorBoundary } from '@/containers/ScreenLayout/ErrorBoundary';
import { PlatformHost } from '@/platform/host';
import { KeyboardProvider } from '@/platform/keyboard';
import { QueryProvider } from '@/queries/QueryProvider';
import { store } from '@/store';
import { AppThemeProvider } from '@/theme';
import { ConsentProvider } from '@/utils/consent/ConsentProvider';
import { defaultAppParameters, RemoteConfigProvider } from '@/utils/remoteConfig';

import { App } from './App';
import { AuthProvider } from './signIn/AuthProvider';

/**
 * ErrorBoundary stands directly around App, so an error while drawing App leaves the providers
 * mounted, and the store and query cache with them. ConsentProvider is the outermost, which makes
 * its context available to the others.
 */
const AppProviders = () => (
  <ConsentProvider>
    <SafeAreaProvider>
      <AppThemeProvider>
        <StoreProvider store={store}>
          <RemoteConfigProvider defaultAppParameters={defaultAppParameters}>
            <QueryProvider>
              <AuthProvider>
                <MediaPermissionsProvider>
                  <ErrorBoundary>
                    <App />
                  </ErrorBoundary>
                </MediaPermissionsProvider>
              </AuthProvider>
            </QueryProvider>
          </RemoteConfigProvider>
        </StoreProvider>
      </AppThemeProvider>
    </SafeAreaProvider>
  </ConsentProvider>
);

export const Root = () => (
  <GestureHandlerRootView style={styles.root}>
    <KeyboardProvider>
      <AppProviders />
      <PressShield />
      <ToastWithConfig />
      <PlatformHost />
    </KeyboardProvider>
  </GestureHandlerRootView>
);

/**
 * Lets the root view fill the screen instead of depending on the size of its content.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
