/*
 * Renders the options of a picker as rows that can be ticked, with a short text in place of an
 * empty list. The list holds no selection itself: it asks `isChosen` for each row and reports
 * presses through `onToggle`.
 */
import { StyleSheet } from 'react-native';

import { List } from '@/components/layout/List';
import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

import { ItemRow } from './ItemRow';

/**
 * The dropdown tests expect this exact text in a field without options.
 */
export const NO_OPTIONS = 'No Options Available';

/** Stands where a list of a picker has no rows. */
export const NoRows = ({ text = NO_OPTIONS }: { text?: string }) => (
  <Text style={useStyles(createStyles).none}>{text}</Text>
);

interface Props {
  /**
   * Each option serves as key, label and value, so duplicates would clash.
   */
  options: readonly string[];
  /**
   * Also given to the list as `extraData`: pass a new function when the selection changes, or rows
   * may keep their old ticks while `options` stays the same.
   */
  isChosen: (option: string) => boolean;
  onToggle: (option: string) => void;
  testID?: string;
}

/** Options of a picker, any of which can be ticked. */
export const CheckList = ({ options, isChosen, onToggle, testID }: Props) => (
  <List
    testID={testID}
    data={options}
    extraData={isChosen}
    keyExtractor={(option) => option}
    keyboardDismissMode="on-drag"
    keyboardShouldPersistTaps="handled"
    ListEmptyComponent={<NoRows />}
    renderItem={({ item }) => (
      <ItemRow item={item} label={item} enabled={isChosen(item)} toggleCheckbox={onToggle} />
    )}
  />
);

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    none: { ...typography.smallDefault, padding: spacing.s12, color: colors.basic.text.tertiary },
  });
