/*
 * Follows `show` with a full-page modal of moving waves, but only once the app is initialized.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { legacyColors } from '@/theme';

import { OptimisedModal } from '../sheets/OptimisedModal';

import { LoadingWaves } from './LoadingWaves';

interface Props {
  show: boolean;
  appInitialized?: boolean;
}

/** Covers the screen while boats load. Changes of `show` are ignored until `appInitialized`. */
export const Loading = ({ show, appInitialized = false }: Props) => {
  // With `show` true and `appInitialized` false this starts as false; the render in which
  // `appInitialized` turns true then opens the modal. Should it turn false again, the last
  // visibility stays.
  const [isVisible, setVisible] = useState(show && appInitialized);
  if (appInitialized && isVisible !== show) setVisible(show);

  return (
    <OptimisedModal visible={isVisible} testID="loading_animation">
      <SafeAreaView style={styles.page}>
        <LoadingWaves message="Getting boats for you" />
      </SafeAreaView>
    </OptimisedModal>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: legacyColors.card } });
