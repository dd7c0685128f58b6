/*
 * Lays a list of `TapButton`s out side by side and can take the whole bar away while the store
 * says that the keyboard is up. It needs a store provider above it for that flag.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';

import { TapButton } from './TapButton';

interface Props {
  /**
   * Each entry is spread after the bar's own `style` and `textStyle`, so an entry that sets one of
   * them replaces the bar's. A button with its own `style` loses `flex: 1` and no longer shares
   * the width equally.
   */
  buttonList: ComponentProps<typeof TapButton>[];
  /** Drawn above its neighbours. */
  isOverlayed?: boolean;
  isShadowed?: boolean;
  hideOnShowKeyboard?: boolean;
}

export const FooterButtonBar = ({
  buttonList,
  isOverlayed,
  isShadowed = true,
  hideOnShowKeyboard = false,
}: Props) => {
  // Read before the early return, since hooks must run in the same order on every render.
  const isKeyboardUp = useAppSelector(({ app }) => app.keyboardShowing);
  if (hideOnShowKeyboard && isKeyboardUp) return null;

  return (
    <View style={[styles.bar, isShadowed && styles.shadowed, isOverlayed && styles.overlayed]}>
      {buttonList.map((button, position) => (
        <TapButton key={position} style={styles.button} textStyle={styles.text} {...button} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    minHeight: 60,
    paddingVertical: 6,
    paddingHorizontal: 12,
    backgroundColor: legacyColors.card,
  },
  shadowed: {
    borderTopWidth: 1,
    borderTopColor: legacyColors.color.gray1,
    boxShadow: '0 -4px 4px rgba(0, 0, 0, 0.08)',
  },
  overlayed: { zIndex: 2 },
  button: {
    flex: 1,
    minHeight: 40,
    margin: 4,
    paddingHorizontal: 0,
    paddingVertical: 0,
  },
  // Two captions of ordinary length fit side by side on a small phone.
  text: { letterSpacing: 0.2 },
});
