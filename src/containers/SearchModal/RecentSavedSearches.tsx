/*
 * Puts a heading above saved searches in the small card form of the shared list. It keeps no state
 * and fetches nothing: the records and the closing callback come from the caller, and both go on
 * to the list unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { CARD_TYPE, SavedSearchesList } from '@/containers/SavedSearches/SavedSearchesList';
import type { SavedSearchRecord } from '@/queries/savedSearches';

import { HEADINGS } from './searchOptions';

interface Props {
  /**
   * An empty array still leaves the heading on screen, as nothing here checks the length.
   */
  savedSearches: readonly SavedSearchRecord[];
  onClose: () => void;
}

/** What users with saved searches find before they type. */
export const RecentSavedSearches = ({ savedSearches, onClose }: Props) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.heading}>
      {HEADINGS.SAVED_SEARCHES}
    </Text>
    <SavedSearchesList
      typeOfList={CARD_TYPE.SMALL}
      savedSearches={savedSearches}
      onCloseModal={onClose}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { flex: 1 },
  heading: {
    paddingHorizontal: 12,
    paddingTop: 8,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '800',
  },
});
