/*
 * Shares with the results page whether its header should be shown, judged from how the list is
 * dragged. The scroll handler compares each offset with the last one and writes a target into
 * scrollY, which therefore holds one of two values and not the list's position. Components read it
 * through useResultsPageScroll.
 */
import { createContext, useCallback, useContext, useMemo, type PropsWithChildren } from 'react';
import type { ScrollViewProps } from 'react-native';
import {
  makeMutable,
  useAnimatedScrollHandler,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { HEADER_HIDDEN, HEADER_SHOWN } from './headerHeights';

type ResultsPageScroll = {
  /** Whether the header is to be there: `HEADER_SHOWN` or `HEADER_HIDDEN`. */
  scrollY: SharedValue<number>;
  /** True while a finger drags the list. */
  isScrollingUp: SharedValue<boolean>;
  /** Runs on the UI thread. */
  scrollHandler: ScrollViewProps['onScroll'];
  resetScroll: () => void;
};

/**
 * Used when no provider is above: the header stays shown and scrolling does nothing. makeMutable
 * is needed because hooks cannot run outside a component.
 */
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
      // A bounce past the top gives negative offsets on iOS; clamping keeps the spring back from
      // counting as movement.
      const offset = Math.max(contentOffset.y, 0);
      const last = lastScrollY.get();
      // Only a dragging finger moves the header; momentum and scrolling by code do not.
      if (isScrollingUp.get() && offset !== last) {
        scrollY.set(offset < last ? HEADER_SHOWN : HEADER_HIDDEN);
      }
      // Recorded outside drags too, so the next drag is compared with where the list really is.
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
