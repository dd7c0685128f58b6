/*
 * Lays children out in a row; the caller's style comes last, so it can override both the row and
 * the wrapping.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Children from the left, centred vertically. */
export const FlexRow = ({ wrap = false, style, ...view }: ViewProps & { wrap?: boolean }) => (
  <View {...view} style={[styles.row, wrap && styles.wrap, style]} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  wrap: { flexWrap: 'wrap' },
});
