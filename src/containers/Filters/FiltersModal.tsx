/*
 * Wraps the filter screens in a sliding modal that fills the screen. It brings its own safe area
 * provider, from which the view inside takes its insets, and the toast host comes after that view
 * so that toasts lie over the content. Visibility is left to the caller.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';

import { ToastWithConfig } from '@/components/messages/ToastWithConfig';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { legacyColors } from '@/theme';

type Props = PropsWithChildren<{ visible: boolean; onRequestClose?: () => void }>;

/** The modal for editing filters. It has its own toast host, as it covers the app's. */
export const FiltersModal = ({ children, ...modal }: Props) => (
  <OptimisedModal testID="search-page-modal" animationType="slide" {...modal}>
    <SafeAreaProvider>
      <SafeAreaView style={styles.screen}>{children}</SafeAreaView>
      <ToastWithConfig />
    </SafeAreaProvider>
  </OptimisedModal>
);

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: legacyColors.main } });
