/*
 * Draws a bordered card as a plain view; the caller's style comes last and so overrides the card's
 * own, and other view props pass through.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { legacyColors } from '@/theme';

/** A card's surface; overlays place themselves against it. */
export const CardWrapper = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    position: 'relative',
    flexDirection: 'column',
    alignSelf: 'stretch',
    alignItems: 'center',
    backgroundColor: legacyColors.card,
    borderWidth: 0.5,
    borderColor: legacyColors.border,
    borderRadius: 2,
  },
});
