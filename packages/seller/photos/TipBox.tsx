/*
 * Shows fixed advice on how to take photos beside a small drawing of a phone being turned. It
 * takes no props and keeps no state; the colours and most of the spacing come from the theme.
 */
import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';

import { Text } from '../kit/Text';
import { colorTokens, primaryTheme } from '../theme';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;
const { neutral, brand } = colorTokens;

/** A phone that is turned on its side. */
const RotateDevice = () => (
  <Svg viewBox="0 0 54 42" width={54} height={42} fill="none">
    <Rect x={3} y={4} width={16} height={30} rx={3} stroke={neutral[500]} strokeWidth={2} />
    <Rect x={21} y={18} width={30} height={18} rx={3} stroke={brand[700]} strokeWidth={2} />
    <Path d="M24 8c7 0 12 2 14 7M38 15l4-3M38 15l-4-2" stroke={brand[700]} strokeWidth={2} />
  </Svg>
);

/**
 * The drawing comes after the texts and so stands at the end of the row. Its size equals its
 * viewBox, 54 by 42, so it is drawn without scaling.
 */
export const TipBox = () => (
  <View style={styles.box}>
    <View style={styles.texts}>
      <Text.Body variant="smallBold">Photo Tips to Ensure Proper Display:</Text.Body>
      <Text.Body variant="smallSecondary">
        For the best display, use landscape orientation and center the boat in a 3:2 aspect ratio.
        Portrait images may be cropped.
      </Text.Body>
    </View>
    <RotateDevice />
  </View>
);

/**
 * With flex 1 the texts take the width that the drawing leaves and wrap inside it, instead of
 * pushing it out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.s12,
    padding: spacing.s12,
    borderWidth: border.width.s2,
    borderColor: colors.border.tertiary,
    borderRadius: border.radius.s8,
    backgroundColor: colors.surface.neutral,
  },
  texts: { flex: 1 },
});
