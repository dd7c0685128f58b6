/*
 * Edits the name of a saved search as one more field of the search held in the filter context. It
 * keeps no state of its own: each change of the text goes to handleChange, and the new value comes
 * back through currentQueryParams.
 */
import { StyleSheet, TextInput } from 'react-native';

import { Title } from '@/shared/components/Title';
import { useStyles, type Theme } from '@/theme';

import { FilterSection } from '../FilterSection';
import { useFilterContext } from '../filterState';

export const SavedSearchName = () => {
  const styles = useStyles(createStyles);
  // A search without a name is shown as an empty string, because an undefined value would leave
  // the TextInput uncontrolled and its old text could stay on screen. Typing stops at 50
  // characters.
  const { currentQueryParams, handleChange } = useFilterContext();
  return (
    <FilterSection>
      <Title title="Name your search" />
      <TextInput
        testID="saved-search-name-input"
        accessibilityLabel="Search name"
        value={currentQueryParams.savedSearchName ?? ''}
        onChangeText={(text) => handleChange('savedSearchName', text)}
        placeholder="Enter search name"
        placeholderTextColor={styles.placeholder.color}
        maxLength={50}
        returnKeyType="done"
        style={styles.input}
      />
    </FilterSection>
  );
};

const createStyles = ({ colors, typography, radius, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    input: {
      height: 48,
      marginHorizontal: spacing.s12,
      paddingHorizontal: spacing.s12,
      paddingVertical: 0,
      borderWidth: borderWidth.sm,
      borderColor: colors.input.fieldBorder.default,
      borderRadius: radius.md,
      fontFamily: typography.fontFamilies.text,
      fontSize: 16,
      color: colors.input.fieldText,
    },
    placeholder: { color: colors.basic.text.tertiary },
  });
