import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { HEADER_HIDDEN, SEARCH_HEADER_ANIMATED_HEIGHT } from './headerHeights';
import { useResultsPageScroll } from './ResultsPageScrollProvider';

const TIMING = { duration: 600, easing: Easing.inOut(Easing.quad) };

interface Props extends PropsWithChildren {
  header: ReactNode;
  canHide: boolean;
}

/** Slides the upper part of the header away while the list below is pushed up. */
export const HidingHeader = ({ header, canHide, children }: Props) => {
  const { scrollY } = useResultsPageScroll();
  const hidden = useDerivedValue(
    () => withTiming(canHide ? scrollY.get() / HEADER_HIDDEN : 0, TIMING),
    [canHide],
  );
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -hidden.get() * SEARCH_HEADER_ANIMATED_HEIGHT }],
  }));
  // The list takes the room in one step and slides into it: laying it out costs too much per frame.
  const listStyle = useAnimatedStyle(() => {
    const room = hidden.get() === 0 ? 0 : SEARCH_HEADER_ANIMATED_HEIGHT;
    return { marginTop: -room, transform: [{ translateY: room * (1 - hidden.get()) }] };
  });

  return (
    <>
      <Animated.View style={[styles.header, headerStyle]}>{header}</Animated.View>
      <Animated.View style={[styles.list, listStyle]}>{children}</Animated.View>
    </>
  );
};

const styles = StyleSheet.create({ header: { zIndex: 1 }, list: { flex: 1 } });
