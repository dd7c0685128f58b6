/*
 * Draws a line of payment text with an info icon beside it, where a press on either one goes to
 * the same handler. The hook takes the component's props unchanged and returns the open state, the
 * handlers and the texts, so what is left here is layout and theme colours. The tooltip wraps only
 * the icon, and the text is its sibling in the row, so a press on the text reaches the tooltip
 * through the hook's `isOpen`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ThemedText, useStyles, useTheme, type Theme } from '@/theme';

import { icons } from '../icons';
import { Tooltip } from '../messages/Tooltip';

import { usePaymentTooltip, type BoatMonthlyPaymentProps } from './usePaymentTooltip';

/** The monthly payment; a press shows the loan terms in a tooltip. */
export const BoatMonthlyPaymentNew = (props: BoatMonthlyPaymentProps) => {
  const { colors } = useTheme();
  const styles = useStyles(createStyles);
  const { isOpen, handleClose, handlePress, markLabel, line, explanation } =
    usePaymentTooltip(props);
  // Text colour of a primary button, chosen because the tooltip is filled with the primary action
  // colour.
  const onDark = colors.button.text.primary.default;

  return (
    <View testID="monthly-payment-container" style={styles.row}>
      <ThemedText
        testID="monthly-payment-pressable"
        // Hidden from screen readers: the info icon next to it does the same.
        accessible={false}
        accessibilityRole="text"
        variant="medium"
        color={colors.link.text.default}
        onPress={handlePress}
        style={styles.line}
      >
        {line}
      </ThemedText>
      <Tooltip
        testID="monthly-payment-tooltip"
        isVisible={isOpen}
        onClose={handleClose}
        color={colors.basic.action.primary}
        content={
          <ThemedText variant="tooltip" color={onDark}>
            {explanation}
          </ThemedText>
        }
      >
        <Pressable
          testID="pressable-image"
          role="button"
          accessibilityLabel={markLabel}
          hitSlop={14}
          onPress={handlePress}
          style={styles.icon}
        >
          <icons.InfoTooltipIcon size={20} fill={colors.button.icon.primary.default} />
        </Pressable>
      </Tooltip>
    </View>
  );
};

/**
 * Only the line may shrink, so a long text gives way and the icon keeps its width in the row.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.sm },
    line: { flexShrink: 1 },
    icon: { marginHorizontal: spacing.xs },
  });
