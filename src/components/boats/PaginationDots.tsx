/*
 * Shows a row of dots, one for each page, with the active one in the accent colour. The parent
 * owns the index; when it changes, the old and the new dot each fade to their new colour on their
 * own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';

const DOT_SIZE = 8;
const DOT_MARGIN = 6;
const ANIMATION_DURATION = 200;
/**
 * The order matters: the first colour belongs to progress 0, the inactive dot, and the second to
 * progress 1.
 */
const COLORS = [legacyColors.border, legacyColors.accent];

const PaginationDot = ({ isActive }: { isActive: boolean }) => {
  const target = isActive ? 1 : 0;
  // Starts at its target, so a dot appears in its final colour and does not fade in on the first
  // render.
  const progress = useSharedValue(target);
  // Runs again only when the target changes. Going from index 1 to 2 animates dot 1 down to 0 and
  // dot 2 up to 1, and the others stay still.
  useEffect(() => {
    progress.set(withTiming(target, { duration: ANIMATION_DURATION }));
  }, [progress, target]);

  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], COLORS),
  }));
  return <Animated.View style={[styles.dot, color]} />;
};

interface PaginationDotsProps {
  total: number;
  /**
   * Counts from zero; a value outside the row leaves each dot inactive.
   */
  activeIndex: number;
  location: string;
}

export const PaginationDots = ({ total, activeIndex, location }: PaginationDotsProps) => (
  <View testID={`${snakeCase(location)}_pagination`} style={styles.row}>
    {Array.from({ length: total }, (_, index) => (
      <PaginationDot key={`${location}-pagination-dot-${index}`} isActive={index === activeIndex} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    marginHorizontal: DOT_MARGIN,
  },
});
