/*
 * Lays out a filter's title above a row with its value and an optional mark. It knows nothing of
 * pickers or options: callers decide the text, whether the field is disabled, and whether a press
 * on the field or on the mark opens something.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Wrapper } from '@/components/layout/Wrapper';
import { Text, TextSpan } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { useStyles, type Theme } from '@/theme';

interface Props {
  /**
   * The testID is made from it as well: 'Category & Type' gives category_type_button. Changing a
   * title therefore changes the ID that tests press.
   */
  title?: string;
  value: string;
  valueTestID?: string;
  /** Marks the title with an asterisk. */
  required?: boolean;
  /** Drawn as a field without a choice. */
  isEmpty?: boolean;
  /**
   * Separate from isEmpty, which affects the looks alone: a field that is still loading can be
   * disabled without being drawn as empty.
   */
  disabled?: boolean;
  /** None where only the mark opens the picker. */
  onPress?: () => void;
  /** The mark at the right end. */
  action?: ReactNode;
  style?: ViewProps['style'];
}

/** A filter's title and value; a press opens its picker. */
export const PickerField = ({
  title = '',
  value,
  valueTestID,
  required = false,
  isEmpty = false,
  disabled = false,
  onPress,
  action,
  style,
}: Props) => {
  const styles = useStyles(createStyles);
  // The caller's style comes last and so wins over the field's own. An empty title is turned into
  // false and leaves no gap above the value, and a long value is cut after two lines.
  return (
    <Wrapper
      testID={`${snakeCase(title)}_button`}
      disabled={disabled}
      onPress={onPress}
      style={[styles.field, isEmpty && styles.empty, style]}
    >
      {!!title && (
        <Text style={styles.title}>
          {title}
          {required && <TextSpan style={styles.required}> *</TextSpan>}
        </Text>
      )}
      <View style={styles.content}>
        <Text testID={valueTestID} numberOfLines={2} style={styles.value}>
          {value}
        </Text>
        {action}
      </View>
    </Wrapper>
  );
};

/**
 * The value takes the free width, which pushes the mark to the right end. The minimum height keeps
 * the row from getting lower when there is no mark.
 */
const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    field: {
      flexGrow: 0,
      flexShrink: 0,
      gap: spacing.xs,
      paddingHorizontal: spacing.s12,
      paddingVertical: spacing.md,
    },
    empty: { backgroundColor: colors.basic.surface.neutral },
    title: { ...typography.sectionTitle, color: colors.basic.text.primary, letterSpacing: 0.75 },
    required: { color: colors.basic.icon.negative },
    content: { flexDirection: 'row', alignItems: 'center', gap: spacing.s12, minHeight: 24 },
    value: { ...typography.bodyDefault, flex: 1, color: colors.basic.text.tertiary },
  });
