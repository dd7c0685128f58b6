/*
 * Shows an error message with a retry button, below a picture and header of the boat if a list
 * record is at hand. KnownBoat converts that record to the normalized shape which the header
 * takes; without a record the message stands alone in the middle.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ErrorButton } from '@/components/messages/ErrorButton';
import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { spacing } from '@/theme';
import { normalizeBoatDetails } from '@/utils/boats/details';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';
import { useNewBDPTabFlag } from '@/utils/remoteConfig';

import * as newerLayout from './newerLayout';
import * as olderLayout from './olderLayout';

/**
 * The record may lack media or have an empty list; the picture's address is then built from
 * undefined.
 */
const KnownBoat = ({ boat }: { boat: BoatDetailsApiRecord }) => {
  const { isNewBDPTabEnabled } = useNewBDPTabFlag();
  // Both layout modules have to export a BoatDetailHeader that accepts the same normalizedBoat
  // prop, as the flag swaps one for the other.
  const { BoatDetailHeader } = isNewBDPTabEnabled ? newerLayout : olderLayout;
  return (
    <>
      <ErrorResilientImage
        source={normalizeBoatImageUrl(boat.media?.[0]?.uri, IMAGE_SIZES.LIST_ITEM)}
        style={styles.picture}
      />
      <View style={styles.header}>
        <BoatDetailHeader normalizedBoat={normalizeBoatDetails(boat)} />
      </View>
    </>
  );
};

interface Props {
  /** What a list knows of the boat. */
  known?: BoatDetailsApiRecord;
  /**
   * The result is discarded, so a query's refetch can be passed as it is.
   */
  retry: () => unknown;
}

/** In place of a boat whose details have failed to load. */
export const BoatFailure = ({ known, retry }: Props) => (
  <ScrollView contentContainerStyle={[styles.page, !known && styles.alone]}>
    {known && <KnownBoat boat={known} />}
    <ErrorButton
      message="The details of this boat could not be loaded."
      actionText="Try Again?"
      handlePress={() => void retry()}
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  alone: { justifyContent: 'center' },
  picture: { width: '100%', aspectRatio: 3 / 2 },
  header: { padding: spacing.md },
});
