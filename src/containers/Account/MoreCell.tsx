/*
 * Draws one pressable row from its props: an optional icon, a text that fills the free width and
 * an optional arrow. It keeps no state; the caller decides what a press does and whether the row
 * is disabled, which also dims it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons, type IconProps } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

interface Props {
  /**
   * The component itself and not an element, because the row sets the size and colour and compares
   * it with the settings icon to pick the size.
   */
  icon?: ComponentType<IconProps>;
  text: string;
  onPress: () => void;
  showArrow?: boolean;
  disabled?: boolean;
  /**
   * Without one, the row is called 'more-cell', which several rows on a page would share.
   */
  testID?: string;
  accessibilityHint?: string;
}

/**
 * Both sizes sit centred in a box 24 wide, so the texts of rows with icons start at the same place
 * whether the icon is 19 or 24 wide.
 */
const ICON_SIZE = { width: 19, height: 18 };
/** The gear's drawing has a margin of its own. */
const SETTINGS_SIZE = { width: 24, height: 24 };

/** A row of the account page. */
export const MoreCell = ({
  icon: Icon,
  text,
  onPress,
  showArrow = true,
  disabled = false,
  testID = 'more-cell',
  accessibilityHint,
}: Props) => (
  <TouchableOpacity
    testID={testID}
    accessibilityRole="button"
    accessibilityHint={accessibilityHint}
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.disabled]}
  >
    {Icon && (
      <View testID="more-cell-icon" style={styles.icon}>
        <Icon
          {...(Icon === icons.SettingsIcon ? SETTINGS_SIZE : ICON_SIZE)}
          color={legacyColors.color.secondary}
        />
      </View>
    )}
    <Text style={styles.text}>{text}</Text>
    {showArrow && (
      <View testID="more-cell-arrow">
        <icons.RightArrowIcon width={7} height={12} color={legacyColors.color.gray5} />
      </View>
    )}
  </TouchableOpacity>
);

/**
 * `minHeight` instead of a fixed height lets a row grow when its text wraps.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
  icon: { width: 24, alignItems: 'center' },
  disabled: { opacity: 0.5 },
  text: { flex: 1, fontSize: 16 },
});
