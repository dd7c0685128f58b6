/*
 * Draws a small red dot over the corner of its parent, or nothing unless visible is set.
 */
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

interface Props {
  visible?: boolean;
  testID?: string;
}

/** Tells that something new waits behind a button. */
export const NavBadge = ({ visible = false, testID = 'nav-badge' }: Props) =>
  visible ? <View testID={testID} style={styles.dot} /> : null;

/**
 * Absolute placement keeps the dot out of the layout, so nothing moves when it appears.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    zIndex: 1,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: legacyColors.color.redDot,
  },
});
