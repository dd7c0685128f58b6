/*
 * Draws a title row of fixed height with an optional close button. Passing `onBack` both adds the
 * button and centres the title; without it the title stays at the start of the row.
 */
import { Pressable, StyleSheet, View, type TextProps, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

interface Props {
  title: string;
  /** Without it the header has no close button. */
  onBack?: () => void;
  /**
   * Applied after the header's own styles, as is `titleStyle`, so a caller can override them, for
   * example to remove the bottom border.
   */
  style?: ViewProps['style'];
  titleStyle?: TextProps['style'];
}

export const ContactHeader = ({ title, onBack, style, titleStyle }: Props) => (
  <View style={[styles.row, style]}>
    {onBack && (
      <Pressable
        testID="close_button"
        role="button"
        accessibilityLabel="Close"
        hitSlop={4}
        onPress={onBack}
        style={styles.close}
      >
        <icons.CloseButtonIcon size={18} />
      </Pressable>
    )}
    <Text accessibilityRole="header" style={[styles.title, onBack && styles.centred, titleStyle]}>
      {title}
    </Text>
  </View>
);

/**
 * The close button is positioned absolutely and takes no room, so the title centres on the full
 * row. Its `zIndex` keeps it above the title, which is rendered later and spans the same area.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
  },
  close: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    width: 48,
    height: '100%',
    justifyContent: 'center',
    alignItems: 'center',
  },
  title: { fontSize: 18, fontWeight: '600' },
  centred: { flex: 1, textAlign: 'center' },
});
