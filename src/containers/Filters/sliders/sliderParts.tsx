/*
 * Draws the visible pieces of a range slider and leaves values and gestures to whoever renders
 * them. The pieces hold no state: texts come in as props, and colours and sizes come from the
 * theme through the one style factory at the bottom. The memoised pieces can skip a render when
 * their parent moves a thumb.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

/**
 * Width and height of the thumb; half of it, 15, is the corner radius, which makes the square a
 * circle.
 */
export const THUMB_SIZE = 30;

/**
 * The name only builds the test id: "beam" gives "beam_slider_subtitle".
 */
export const Subtitle = ({ text, name }: { text: string; name: string }) => {
  const styles = useStyles(createStyles);
  return (
    <Text testID={`${name}_slider_subtitle`} style={styles.subtitle}>
      {text}
    </Text>
  );
};

export const Thumb = memo(function Thumb() {
  return <View style={useStyles(createStyles).thumb} />;
});

export const Rail = memo(function Rail() {
  return <View style={useStyles(createStyles).rail} />;
});

export const RailSelected = memo(function RailSelected() {
  return <View style={useStyles(createStyles).railSelected} />;
});

/**
 * Memo compares the text by value, so an equal string does not draw the label again.
 */
export const Label = memo(function Label({ text }: { text: string }) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.label}>
      <Text numberOfLines={1} style={styles.labelText}>
        {text}
      </Text>
    </View>
  );
});

/** The small arrow that points from the label to its thumb. */
export const Notch = memo(function Notch() {
  // The box itself has no size; its borders form the triangle. Side borders of 5 and 5 make it 10
  // wide, the top border makes it 6 high, and only the top one has a colour, so it points down.
  return <View style={useStyles(createStyles).notch} />;
});

const createStyles = ({ colors, typography, radius, spacing, borderWidth }: Theme) => {
  // Shared by both rails so that the selected part has the same height and corners as the track.
  const rail = { height: 3, borderRadius: radius.sm } as const;
  return StyleSheet.create({
    subtitle: {
      ...typography.bodyDefault,
      paddingHorizontal: spacing.s12,
      color: colors.basic.text.secondary,
    },
    thumb: {
      width: THUMB_SIZE,
      height: THUMB_SIZE,
      borderRadius: THUMB_SIZE / 2,
      borderWidth: borderWidth.lg,
      borderColor: colors.basic.surface.primary,
      backgroundColor: colors.selector.surface.selected,
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
    },
    rail: { ...rail, backgroundColor: colors.basic.border.tertiary },
    railSelected: { ...rail, backgroundColor: colors.selector.surface.selected },
    label: {
      paddingHorizontal: spacing.sm,
      paddingVertical: spacing.xs,
      borderWidth: borderWidth.sm,
      borderColor: colors.basic.border.tertiary,
      borderRadius: radius.sm,
      backgroundColor: colors.basic.surface.primary,
    },
    labelText: { ...typography.smallDefault, color: colors.basic.text.primary },
    notch: {
      width: 0,
      height: 0,
      borderLeftWidth: 5,
      borderRightWidth: 5,
      borderTopWidth: 6,
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
      borderTopColor: colors.basic.border.tertiary,
    },
  });
};
