/*
 * Draws the buttons at the foot of a sheet: apply and, if a handler for it is given, cancel on its
 * left. Both have flex 1, so a lone apply button fills the row.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { viewBoats } from '@/utils/boats/texts';

import { TapButton } from '../buttons/TapButton';
import { BUTTONS_VARIANTS } from '../buttons/tapButtonVariants';

export interface BottomTabFooterProps {
  onPressCancel?: () => void;
  onPressApply?: () => void;
  /**
   * Zero disables the apply button unless a title is given, since there would be nothing to view.
   * A count left undefined does not disable it. While a press is being carried out, the button is
   * disabled whatever the count and title.
   */
  count?: number;
  /** In place of the text that names the count. */
  applyButtonTitle?: string;
  /** The press is being carried out. */
  isApplying?: boolean;
}

export const BottomTabFooter = ({
  onPressCancel,
  onPressApply,
  count,
  applyButtonTitle,
  isApplying = false,
}: BottomTabFooterProps) => (
  <View style={styles.row}>
    {onPressCancel && (
      <TapButton
        text="Cancel"
        variant={BUTTONS_VARIANTS.secondary}
        testID="bottom-tab-footer-cancel"
        handlePress={onPressCancel}
        style={styles.button}
      />
    )}
    <TapButton
      text={applyButtonTitle ?? viewBoats(count)}
      testID="bottom-tab-footer-apply"
      disabled={isApplying || (!applyButtonTitle && count === 0)}
      isLoading={isApplying}
      handlePress={onPressApply}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.s12,
    paddingHorizontal: spacing.md,
    paddingTop: spacing.md,
  },
  button: { flex: 1, paddingHorizontal: spacing.sm },
});
