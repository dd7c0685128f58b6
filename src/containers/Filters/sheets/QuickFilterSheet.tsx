/*
 * Shows one quick filter, looked up by id, in a sheet with a result count and an apply button.
 * `useBottomTabOverlay` holds the draft: the control reads `filters`, writes through
 * `handleChange`, and the resulting `payload` goes to the caller on apply. In a single-choice
 * sheet the header action cancels; in the others it resets, and cancelling is passed separately.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomTabOverlay } from '@/components/sheets/BottomTabOverlay';
import { useOnce } from '@/lib/useOnce';
import { spacing } from '@/theme';

import { useAfterTyping } from '../sliders/typing';
import { QUICK_FILTERS, type QuickFilter, type QuickFilterId } from './quickFilters';
import { useBottomTabOverlay, type QuickFilterApplyPayload } from './useBottomTabOverlay';

interface Props {
  filter: QuickFilterId;
  onPressApply: (payload: QuickFilterApplyPayload) => void;
  onPressCancel: () => void;
}

/** One filter of the current search. Nothing changes before "View boats". */
export const QuickFilterSheet = ({ filter, onPressApply, onPressCancel }: Props) => {
  // The annotation is needed because the table's entries keep their exact types, and some of them
  // have no `isSingleChoice` to read.
  const { title, fields, Control, isSingleChoice }: QuickFilter = QUICK_FILTERS[filter];
  const { filters, payload, count, handleChange, reset } = useBottomTabOverlay(fields);
  // Used as the control's key: going from 0 to 1 makes React mount a fresh control, without the
  // old one's local state.
  const [resetCount, setResetCount] = useState(0);
  const once = useOnce();
  const handleReset = () => {
    reset();
    setResetCount(resetCount + 1);
  };
  const handleApply = useAfterTyping(() => once(() => onPressApply(payload)));

  return (
    <BottomTabOverlay
      headerTitle={title}
      {...(isSingleChoice
        ? { onPressHeaderAction: onPressCancel }
        : { headerTitleButton: 'Reset', onPressHeaderAction: handleReset, onPressCancel })}
      count={count}
      onPressApply={handleApply}
    >
      <View testID={`${filter}_overlay_content`} style={styles.content}>
        {/* A reset drops what is half typed as well. */}
        <Control key={resetCount} currentQueryParams={filters} handleChange={handleChange} />
      </View>
    </BottomTabOverlay>
  );
};

const styles = StyleSheet.create({ content: { gap: spacing.sm, paddingHorizontal: spacing.xs } });
