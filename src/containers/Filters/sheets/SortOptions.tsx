/*
 * Draws a radio group with a row per option and keeps no selection itself. The row whose key
 * equals `selected` is ticked, and a press passes that row's key to `onSelect`; the tick moves
 * once the caller hands back a new `selected`.
 */
import { StyleSheet, View } from 'react-native';

import { LabeledRadioBox } from '@/shared/components/inputs/LabeledRadioBox';
import { legacyColors } from '@/theme';

interface Props {
  /** From sort key to label, in the order of the rows. */
  options: Readonly<Record<string, string>>;
  /**
   * A key that is not among the options leaves all rows unticked.
   */
  selected: string;
  onSelect: (sort: string) => void;
}

export const SortOptions = ({ options, selected, onSelect }: Props) => (
  <View testID="sort_view" role="radiogroup">
    {Object.entries(options).map(([sort, label]) => (
      <LabeledRadioBox
        key={`sort_${sort}`}
        label={label}
        enabled={sort === selected}
        onToggle={() => onSelect(sort)}
        labelStyle={sort === selected ? styles.chosen : styles.other}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  chosen: { fontSize: 16, fontWeight: '600', color: legacyColors.dark },
  other: { fontSize: 16, fontWeight: '400', color: legacyColors.dark },
});
