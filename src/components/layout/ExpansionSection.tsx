/*
 * Shows a titled section whose heading opens and shuts the body. The state is held here and handed
 * to `Collapsible`, which does the sliding and keeps the children until it ends. The icon and
 * `aria-expanded` change at once, ahead of the body.
 */
import { useState, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { borderWidth, primitiveColors, semanticColors, spacing, ThemedText } from '@/theme';

import { icons } from '../icons';

import { Collapsible } from './Collapsible';

const iconColor = primitiveColors.neutral[950];

type Props = PropsWithChildren<{
  title: string;
  /** Told the new state before the body moves. */
  onOpen?: (open: boolean) => void;
  /**
   * Without it the id comes from the title in lower case with its spaces kept: "Boat Features"
   * gives "pressable_boat features".
   */
  pressableTestID?: string;
}>;

export const ExpansionSection = ({ title, children, onOpen, pressableTestID }: Props) => {
  const [open, setOpen] = useState(false);
  const Mark = open ? icons.CollapseIcon : icons.ExpandIcon;

  // Both calls use the `open` of the current render, so the parent is told the same value that is
  // then set.
  const toggle = () => {
    onOpen?.(!open);
    setOpen(!open);
  };

  return (
    <View style={styles.container}>
      <Pressable
        testID={pressableTestID ?? `pressable_${title.toLowerCase()}`}
        role="button"
        aria-expanded={open}
        hitSlop={{ top: 16, bottom: 8 }}
        onPress={toggle}
        style={({ pressed }) => [styles.pressable, pressed && { opacity: 0.6 }]}
      >
        <ThemedText variant="sectionTitle" style={styles.title}>
          {title}
        </ThemedText>
        <Mark size={12} color={iconColor} />
      </Pressable>
      <Collapsible open={open}>{children}</Collapsible>
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    justifyContent: 'center',
    paddingVertical: spacing.md,
    borderBottomWidth: borderWidth.sm,
    borderBottomColor: semanticColors.basic.border.secondary,
  },
  pressable: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexGrow: 1, flexShrink: 1, marginRight: spacing.sm, color: iconColor },
});
