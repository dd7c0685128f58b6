/*
 * Lays the chips out in a horizontally scrolling row, in one of two forms that share the same Row.
 * The plain form passes on presses alone; the other puts a filter button in front and lets chips
 * be removed. Neither sorts or filters: the order is that of the array it gets.
 */
import { memo, type ComponentRef, type PropsWithChildren, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/buttons/FilterButton';
import { useShieldOnRemoval } from '@/components/sheets/PressShield';

import type { FilterChip } from './buildChips';
import { Chip } from './Chip';

/**
 * ref is handed down to the ScrollView, so the owner of the row can scroll it.
 */
interface Props {
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  chips: readonly FilterChip[];
  onSelectChip?: (chip: FilterChip) => void;
}

interface NLPEnabledProps extends Props {
  onRemoveChip?: (chip: FilterChip) => void;
  onPressFilter: () => void;
  activeFiltersCount: number;
}

interface RowProps extends PropsWithChildren<Pick<Props, 'ref'>> {
  containerID: string;
  listID: string;
}

/**
 * With "handled", a tap on a chip reaches it while the keyboard is open, instead of being spent on
 * closing the keyboard.
 */
const Row = ({ ref, containerID, listID, children }: RowProps) => (
  <View testID={containerID}>
    <ScrollView
      ref={ref}
      testID={listID}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  </View>
);

/**
 * The chip id is the key, so ids must be unique within the list; a chip whose title changes stays
 * mounted.
 */
export const ChipsList = memo(function ChipsList({ ref, chips, onSelectChip }: Props) {
  return (
    <Row ref={ref} containerID="chips_list_container" listID="chips_list_view">
      {chips.map((chip) => (
        <Chip key={chip.id} item={chip} onPressItem={onSelectChip} />
      ))}
    </Row>
  );
});

/** With the filter button in front, and chips that can be taken off. */
export const NLPEnabledChipsList = memo(function NLPEnabledChipsList({
  ref,
  chips,
  onSelectChip,
  onRemoveChip,
  onPressFilter,
  activeFiltersCount,
}: NLPEnabledProps) {
  // Gets the number of chips alone, so one chip replaced by another looks like no change.
  useShieldOnRemoval(chips.length);
  return (
    <Row ref={ref} containerID="nlp_enabled_chips_container" listID="nlp_enabled_chips_list_view">
      <FilterButton variant="nlp" activeFiltersCount={activeFiltersCount} onPress={onPressFilter} />
      {chips.map((chip) => (
        <Chip key={chip.id} item={chip} onPressItem={onSelectChip} onRemoveItem={onRemoveChip} />
      ))}
    </Row>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 12 },
});
