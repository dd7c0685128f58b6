/*
 * Shows the name field of a saved search in a card of its own. Each edit goes straight into the
 * shared search as savedSearchName, so there is no separate draft to submit or discard.
 */
import { StyleSheet } from 'react-native';

import { Title } from '@/components/texts/Title';
import { spacing } from '@/theme';

import { SearchNameInput } from '../sheets/SearchNameInput';
import { useFilterContext } from '../state/FilterContext';
import { FilterSection } from './FilterSection';

export const SavedSearchName = () => {
  // A missing name is shown as "", which keeps the input controlled from the first render.
  const { currentQueryParams, handleChange } = useFilterContext();
  return (
    <FilterSection>
      <Title title="Name your search" />
      <SearchNameInput
        testID="saved-search-name-input"
        value={currentQueryParams.savedSearchName ?? ''}
        onChangeText={(text) => handleChange('savedSearchName', text)}
        placeholder="Enter search name"
        maxLength={50}
        style={styles.input}
      />
    </FilterSection>
  );
};

const styles = StyleSheet.create({ input: { marginHorizontal: spacing.s12 } });
