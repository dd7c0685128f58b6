/*
 * Draws the closed state of a dropdown: an optional upper-case title above a value and a down
 * arrow. It keeps no state. The whole area is one button, and `value` is shown as given, so the
 * caller resolves labels and prompts beforehand.
 */
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';
import { Text, TextSpan } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';

interface Props {
  /**
   * The button's test ID is built from this too, so two fields with the same title share one.
   */
  title?: string;
  value: string;
  /** Marks the title with an asterisk. */
  required?: boolean;
  onPress: () => void;
  style?: ViewProps['style'];
}

/** The underlined field of a dropdown; a press opens its list. */
export const DropdownField = ({ title = '', value, required = false, onPress, style }: Props) => (
  <TouchableOpacity
    testID={`${snakeCase(title)}_button`}
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={style}
  >
    {!!title && (
      <Text style={styles.title}>
        {title.toUpperCase()}
        {required && <TextSpan style={styles.required}>*</TextSpan>}
      </Text>
    )}
    <View style={styles.content}>
      <Text style={styles.value}>{value}</Text>
      <icons.DownArrowIcon size={24} />
    </View>
  </TouchableOpacity>
);

/**
 * `flexShrink` on the value lets a long text wrap instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  title: { fontSize: 14, color: legacyColors.font.light },
  required: { color: legacyColors.error },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.accent,
  },
  value: { flexShrink: 1, fontSize: 16, color: legacyColors.font.placeHolder },
});
