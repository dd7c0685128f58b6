import {
  createContext,
  useCallback,
  useContext,
  useMemo,
  type PropsWithChildren,
  type ReactNode,
} from 'react';
import { StyleSheet, type ScrollViewProps } from 'react-native';
import Animated, {
  Easing,
  makeMutable,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

/** The part of the header that leaves: search bar and chips. */
export const SEARCH_HEADER_ANIMATED_HEIGHT = 90;
/** The part that stays: count, "Save Search", "Sort". */
export const SEARCH_HEADER_STICKY_HEIGHT = 45;
const searchHeaderFullHeight = SEARCH_HEADER_ANIMATED_HEIGHT + SEARCH_HEADER_STICKY_HEIGHT;

/** The two values of `scrollY`. */
const HEADER_SHOWN = 0;
const HEADER_HIDDEN = searchHeaderFullHeight + 20;

type ResultsPageScroll = {
  /** Whether the header is to be there: `HEADER_SHOWN` or `HEADER_HIDDEN`. */
  scrollY: SharedValue<number>;
  /** True while a finger drags the list. */
  isScrollingUp: SharedValue<boolean>;
  /** Runs on the UI thread. */
  scrollHandler: ScrollViewProps['onScroll'];
  resetScroll: () => void;
};

const withoutProvider: ResultsPageScroll = {
  scrollY: makeMutable(HEADER_SHOWN),
  isScrollingUp: makeMutable(false),
  scrollHandler: () => {},
  resetScroll: () => {},
};

const ResultsPageScrollContext = createContext(withoutProvider);

export const useResultsPageScroll = () => useContext(ResultsPageScrollContext);

/** Lets the header follow how the user drags the list, without a step through the script thread. */
export const ResultsPageScrollProvider = ({ children }: PropsWithChildren) => {
  const scrollY = useSharedValue(HEADER_SHOWN);
  const isScrollingUp = useSharedValue(false);
  const lastScrollY = useSharedValue(0);

  const scrollHandler = useAnimatedScrollHandler({
    onBeginDrag: () => {
      isScrollingUp.set(true);
    },
    onEndDrag: () => {
      isScrollingUp.set(false);
    },
    onScroll: ({ contentOffset }) => {
      const offset = Math.max(contentOffset.y, 0);
      const last = lastScrollY.get();
      if (isScrollingUp.get() && offset !== last) {
        scrollY.set(offset < last ? HEADER_SHOWN : HEADER_HIDDEN);
      }
      lastScrollY.set(offset);
    },
  });

  const resetScroll = useCallback(() => {
    scrollY.set(HEADER_SHOWN);
    lastScrollY.set(0);
    isScrollingUp.set(false);
  }, [scrollY, lastScrollY, isScrollingUp]);

  const value = useMemo(
    () => ({ scrollY, isScrollingUp, scrollHandler, resetScroll }),
    [scrollY, isScrollingUp, scrollHandler, resetScroll],
  );
  return (
    <ResultsPageScrollContext.Provider value={value}>{children}</ResultsPageScrollContext.Provider>
  );
};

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
  // The margin changes in one step and a transform animates: layout on every frame is too slow.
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

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  list: { flex: 1 },
});
