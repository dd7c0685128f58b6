/*
 * Draws a row with a label at one end and a value at the other, plus an optional icon. The pieces
 * are prepared first, then arranged by the icon's side: a left icon takes the label's place, and
 * the label moves over next to the value. The same content then goes into a button or a plain
 * view, depending on `onPress`.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { borderWidth, primitiveColors, semanticColors, spacing, ThemedText } from '@/theme';

interface Props {
  label?: string;
  value?: string;
  icon?: ReactNode;
  iconPosition?: 'left' | 'right';
  valueColor?: string;
  onPress?: () => void;
  showDivider?: boolean;
  /** The parts carry it too, with the endings "-icon", "-label", "-value" and "-content". */
  testID?: string;
  /**
   * Without `onPress` it only dims the row.
   */
  disabled?: boolean;
}

/**
 * Text made of spaces counts as blank, so it leaves no empty element behind.
 */
const isBlank = (text: string) => text.trim() === '';

/**
 * `memo` compares props by identity, so an icon element or a handler created anew by the parent
 * renders the row again.
 */
export const JustifiedListItem = memo(function JustifiedListItem({
  label = '',
  value = '',
  icon,
  iconPosition = 'right',
  valueColor = primitiveColors.neutral[950],
  onPress,
  showDivider = false,
  testID,
  disabled = false,
}: Props) {
  // "engine" gives "engine-label"; without a `testID` the parts get none either.
  const partID = (part: string) => (testID ? `${testID}-${part}` : undefined);
  const isIconLeft = !!icon && iconPosition === 'left';

  const labelText = !isBlank(label) && (
    <ThemedText
      variant="medium"
      color={semanticColors.basic.text.tertiary}
      testID={partID('label')}
      style={styles.text}
    >
      {label}
    </ThemedText>
  );
  const valueText = !isBlank(value) && (
    <ThemedText
      variant="bodyDefault"
      color={valueColor}
      testID={partID('value')}
      style={[styles.text, styles.value]}
    >
      {value}
    </ThemedText>
  );
  const iconFrame = !!icon && <View testID={partID('icon')}>{icon}</View>;
  // Leaves out the right part, and its id, when there is neither a value nor an icon on the right.
  const hasRightPart = !isBlank(value) || (!!icon && !isIconLeft);

  const content = (
    <>
      <View style={styles.left}>{isIconLeft ? iconFrame : labelText}</View>
      {hasRightPart && (
        <View testID={partID('content')} style={styles.right}>
          {isIconLeft && labelText}
          {valueText}
          {!isIconLeft && iconFrame}
        </View>
      )}
    </>
  );
  const rowStyle = [styles.row, showDivider && styles.divider, disabled && styles.disabled];

  // `pressable` follows `rowStyle`, so its minimum height of 48 replaces the row's 32.
  return onPress ? (
    <Pressable
      testID={testID}
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [rowStyle, styles.pressable, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  ) : (
    <View testID={testID} style={rowStyle}>
      {content}
    </View>
  );
});

/**
 * `right` stops at 65% of the row, so a long value cannot push out the left part.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 32,
    paddingVertical: spacing.xs,
    backgroundColor: semanticColors.basic.surface.primary,
  },
  pressable: { minHeight: 48 },
  pressed: { backgroundColor: semanticColors.basic.surface.neutral },
  divider: {
    borderBottomWidth: borderWidth.sm,
    borderBottomColor: semanticColors.basic.border.secondary,
  },
  disabled: { opacity: 0.5 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: spacing.sm },
  right: {
    flexShrink: 1,
    maxWidth: '65%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: spacing.xs,
  },
  text: { flexShrink: 1 },
  value: { textAlign: 'right' },
});
