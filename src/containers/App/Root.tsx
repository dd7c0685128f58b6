import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { PlatformHost } from '@/platform/host';
import { ToastWithConfig } from '@/shared/components/messages/ToastWithConfig';
import { PressShield } from '@/shared/components/sheets/PressShield';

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
