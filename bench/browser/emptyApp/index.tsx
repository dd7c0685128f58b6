/*
 * Starts an app that shows a single page with the word Empty inside the usual providers. The start
 * benchmark measures it beside the real app and waits for the element with the test id
 * `empty_page`, so that id must stay the same in both places. The store and the query client are
 * created once, outside the component, and hold no data.
 */
import 'expo';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { AppRegistry, StyleSheet, Text, type RootTag } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { Provider as StoreProvider } from 'react-redux';

enableScreens(true);
enableFreeze(true);

const Page = () => <Text testID="empty_page">Empty</Text>;

const Navigation = createStaticNavigation(
  createNativeStackNavigator({ screenOptions: { headerShown: false }, screens: { Page } }),
);
/**
 * Redux does not accept undefined as a state, so the reducer starts from null and keeps it.
 */
const store = configureStore({ reducer: (state = null) => state });
const queryClient = new QueryClient();

/** The baseline: only the providers that any app on these packages needs, around one page. */
const Empty = () => (
  <GestureHandlerRootView style={styles.root}>
    <SafeAreaProvider>
      <StoreProvider store={store}>
        <QueryClientProvider client={queryClient}>
          <Navigation />
        </QueryClientProvider>
      </StoreProvider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });

AppRegistry.registerComponent('empty', () => Empty);
// Where there is no document, the component is registered but not started.
if (typeof document !== 'undefined') {
  const rootTag = document.getElementById('root') as unknown as RootTag;
  AppRegistry.runApplication('empty', { rootTag, initialProps: {} });
}
