/*
 * Lays out a header row with a left, a middle and a right slot, each filled by an optional render
 * function. With isOverlayed the bar starts below the top inset and takes no room in the layout;
 * otherwise the inset becomes padding, so the bar's colour reaches behind the status bar and the
 * content moves down.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HEADER_HEIGHT } from '@/constants/layout';

interface Props {
  /**
   * An omitted function leaves its slot empty, but the side slots keep their minimum widths, so
   * the title still has its margins.
   */
  renderLeft?: () => ReactNode;
  renderTitle?: () => ReactNode;
  renderRight?: () => ReactNode;
  /** Lies over the content below the status bar. */
  isOverlayed?: boolean;
  color?: string;
}

/** A top bar with three places. */
export const TopBar = ({ renderLeft, renderTitle, renderRight, isOverlayed, color }: Props) => {
  // The row spans the whole window and keeps clear of the side insets by padding: a left inset of
  // 44 gives 46.
  const { top, left, right } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  // Without a colour the bar stays transparent.
  const background = color ? { backgroundColor: color } : null;

  return (
    <View style={[isOverlayed ? [styles.overlayed, { top }] : { paddingTop: top }, background]}>
      <View style={[styles.row, { width, paddingLeft: left + 2, paddingRight: right + 2 }]}>
        <View style={styles.left}>{renderLeft?.()}</View>
        <View style={styles.title}>{renderTitle?.()}</View>
        <View style={styles.right}>{renderRight?.()}</View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  overlayed: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', height: HEADER_HEIGHT },
  left: { minWidth: 60, alignItems: 'center' },
  title: { flex: 1, alignItems: 'center' },
  right: {
    minWidth: 56,
    marginRight: 18,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
