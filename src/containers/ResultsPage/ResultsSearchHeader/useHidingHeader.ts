import { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';

import {
  HEADER_HIDDEN,
  SEARCH_HEADER_ANIMATED_HEIGHT,
  searchHeaderFullHeight,
  useResultsPageScroll,
} from '../scroll';

const TIMING = { duration: 600, easing: Easing.inOut(Easing.quad) };
/** The moving part leaves a little faster than the room that it had. */
const MOVING_FACTOR = 1.1;

/** Follows the drags of the list, on the UI thread. */
export const useHidingHeader = (canHide: boolean) => {
  const { scrollY } = useResultsPageScroll();
  const hidden = useDerivedValue(
    () => withTiming(canHide ? scrollY.get() / HEADER_HIDDEN : 0, TIMING),
    [canHide],
  );
  const panelStyle = useAnimatedStyle(() => ({
    height: searchHeaderFullHeight - hidden.get() * SEARCH_HEADER_ANIMATED_HEIGHT,
  }));
  const movingStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -hidden.get() * HEADER_HIDDEN * MOVING_FACTOR }],
  }));
  return { panelStyle, movingStyle };
};
