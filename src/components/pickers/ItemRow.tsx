/*
 * Renders one option as a row that acts as a checkbox. The row and the box inside it share one
 * `toggle`, which passes the item itself to `toggleCheckbox`. The tick is not stored here; it
 * comes back in as `enabled`.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';

import { LabeledCheckBox } from './LabeledCheckBox';

interface Props<Item> {
  item: Item;
  label: string;
  enabled: boolean;
  toggleCheckbox: (item: Item) => void;
  disabled?: boolean;
}

/**
 * Wrapped in `memo` below, so a parent's render skips rows whose props are unchanged; that needs a
 * `toggleCheckbox` with a stable identity. The cast there keeps the `Item` type parameter, which
 * `memo` would lose.
 */
const PlainItemRow = <Item,>({
  item,
  label,
  enabled,
  toggleCheckbox,
  disabled = false,
}: Props<Item>) => {
  const toggle = () => toggleCheckbox(item);
  return (
    <View style={[styles.frame, disabled && styles.dimmed]}>
      <TouchableOpacity
        testID={snakeCase(label)}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: enabled, disabled }}
        activeOpacity={0.6}
        disabled={disabled}
        hitSlop={4}
        onPress={toggle}
        style={styles.row}
      >
        <LabeledCheckBox label={label} enabled={enabled} disabled={disabled} onToggle={toggle} />
      </TouchableOpacity>
    </View>
  );
};

/** One option of a picker: a press anywhere on the row ticks it. */
export const ItemRow = memo(PlainItemRow) as typeof PlainItemRow;

const styles = StyleSheet.create({
  frame: { paddingHorizontal: 12, paddingVertical: 4 },
  row: { height: 40, justifyContent: 'center' },
  dimmed: { opacity: 0.5 },
});
