/*
 * Shows its children in a card in the middle of a transparent window, above a dimmed backdrop. The
 * component holds no state: `visible` comes from the caller, and a press on the backdrop, the link
 * or the system's request to close only calls `onClose`.
 */
import type { PropsWithChildren } from 'react';
import { Pressable as Backdrop, Modal as Window, StyleSheet, View } from 'react-native';

import { primaryTheme } from '../theme';
import { Button } from './Button';

const { colors, sizes } = primaryTheme;
const { spacing, shadow } = sizes;

interface Props {
  visible: boolean;
  /**
   * Base for the ids of the two closing controls: `filter` gives `filter-backdrop` and
   * `filter-close`. Without it neither gets an id.
   */
  testID?: string;
  /**
   * Also read out as the name of the backdrop, which has no visible text.
   */
  closeLabel?: string;
  /**
   * Must set `visible` to false, or the window stays open.
   */
  onClose: () => void;
}

/** A card over the dimmed screen, with a link to close it. */
export const Modal = ({
  visible,
  testID,
  closeLabel = 'Close',
  onClose,
  children,
}: PropsWithChildren<Props>) => (
  <Window visible={visible} transparent animationType="fade" onRequestClose={onClose}>
    <View style={styles.layer}>
      <Backdrop
        testID={testID && `${testID}-backdrop`}
        role="button"
        accessibilityLabel={closeLabel}
        onPress={onClose}
        style={styles.backdrop}
      />
      <View style={styles.place} pointerEvents="box-none">
        <View style={styles.card}>
          <View style={styles.content}>{children}</View>
          <View style={styles.foot}>
            <Button.Link
              testID={testID && `${testID}-close`}
              text={closeLabel}
              hitSlop={14}
              onPress={onClose}
              style={styles.close}
            />
          </View>
        </View>
      </View>
    </View>
  </Window>
);

/**
 * The backdrop fills the layer and is rendered before the card, so it lies beneath it. `place`
 * spans the width around the card, and its `box-none` lets touches beside the card through to the
 * backdrop.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  place: { width: '100%', maxWidth: 350, paddingHorizontal: spacing.ms24 },
  card: {
    borderRadius: 12,
    backgroundColor: colors.surface.primary,
    shadowColor: colors.shadow.primary,
    shadowOffset: { width: 0, height: shadow.offset.s7 },
    shadowOpacity: shadow.opacity['s0.12'],
    shadowRadius: shadow.radius.s11,
    elevation: shadow.elevation.s14,
  },
  content: { paddingHorizontal: spacing.ms16, paddingTop: spacing.mvs16 },
  foot: { paddingHorizontal: spacing.ms24, paddingVertical: spacing.mvs16 },
  close: { alignSelf: 'flex-start' },
});
