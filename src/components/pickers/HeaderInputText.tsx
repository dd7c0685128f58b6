/*
 * Presets a `SearchField` as a picker's search row, with a search icon, no autocorrection and
 * spacing from the theme. It holds no text itself: `filter` comes from the parent and edits go
 * back through `changeFilter`, so the parent has to store them.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { icons } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { useStyles, type Theme } from '@/theme';

interface Props {
  /**
   * Handed on to the search field, so that a parent can focus the box, for instance once its popup
   * is on screen.
   */
  ref?: Ref<ComponentRef<typeof TextInput>>;
  filter: string;
  changeFilter: (text: string) => void;
  placeHolder?: string;
  testID?: string;
}

/** The search row at the head of a picker. */
export const HeaderInputText = ({
  ref,
  filter,
  changeFilter,
  placeHolder = 'Type to Search',
  testID = 'dropdown_search_input',
}: Props) => {
  const styles = useStyles(createStyles);
  return (
    <SearchField
      ref={ref}
      testID={testID}
      value={filter}
      onChangeText={changeFilter}
      placeholder={placeHolder}
      autoCorrect={false}
      returnKeyType="done"
      leftAccessory={<icons.SearchIcon size={16} />}
      style={styles.row}
    />
  );
};

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      height: 44,
      marginHorizontal: spacing.s12,
      marginBottom: spacing.s12,
      borderWidth: 0,
      backgroundColor: colors.basic.surface.neutral,
    },
  });
