import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { PlatformHost } from '@/platform/host';
import { PressShield } from '@/shared/components/OptimisedModal';
import { ToastWithConfig } from '@/shared/components/ToastWithConfig';

import { AppProviders } from './AppProviders';

export const Root = () => (
  <GestureHandlerRootView style={styles.root}>
    <AppProviders />
    <PressShield />
    <ToastWithConfig />
    <PlatformHost />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ root: { flex: 1 } });
