import { StyleSheet } from 'react-native';

import { useSavedSearches } from '@/queries/savedSearches';
import { SkeletonLoader } from '@/shared/components';
import { RECENTLY_SAVED_SEARCH_TITLE } from '@/shared/slices/boats';

import { HomeSection } from './HomeSection';
import { SavedSearchesDropDown } from './SavedSearchesDropDown';

export const SavedSearchSection = () => {
  const { data: { length: count } = [], isLoading } = useSavedSearches();
  if (isLoading) {
    return (
      <HomeSection title={RECENTLY_SAVED_SEARCH_TITLE}>
        <SkeletonLoader height={58} style={styles.placeholder} />
      </HomeSection>
    );
  }
  if (count === 0) return null;
  return (
    <HomeSection testID="recently_saved_search" title={`${RECENTLY_SAVED_SEARCH_TITLE} (${count})`}>
      <SavedSearchesDropDown />
    </HomeSection>
  );
};

const styles = StyleSheet.create({ placeholder: { marginBottom: 16 } });
