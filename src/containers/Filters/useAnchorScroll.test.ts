/*
 * Checks when the hook scrolls, how far, and what makes it stop waiting. The scroll view is
 * replaced by an object with a mocked scrollTo, and layouts are reported by hand in place of real
 * rendering. Fake timers hold back the animation frame, so each test has to let a frame pass
 * before it looks at the calls.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

import { FilterAnchor, type FilterAnchorId } from '@/utils/search/searchFields';
import { useAnchorScroll } from './useAnchorScroll';

const scrollTo = jest.fn();
const setDisplayAdvancedFilters = jest.fn();

const openAt = async (anchorId?: FilterAnchorId) => {
  const { result, rerender } = await renderHook(useAnchorScroll, {
    initialProps: { anchorId, setDisplayAdvancedFilters },
  });
  // Set after the first render, so a scroll during that render's effects would find no view.
  result.current.scrollViewRef.current = { scrollTo } as unknown as ComponentRef<typeof ScrollView>;
  return { scroll: result.current, rerender };
};
/**
 * A faked frame takes 16 ms, so 20 ms is enough for one.
 */
const nextFrame = () => act(() => jest.advanceTimersByTime(20));

beforeEach(() => {
  jest.useFakeTimers();
  // The mocks are shared by the tests, so calls of an earlier one would be counted here.
  jest.clearAllMocks();
});

test('scrolls once, when the section has its place', async () => {
  const { scroll } = await openAt(FilterAnchor.BEAM);
  expect(setDisplayAdvancedFilters).toHaveBeenCalledWith(true);
  scroll.registerAnchorLayout(FilterAnchor.YEAR, 300);
  await nextFrame();
  expect(scrollTo).not.toHaveBeenCalled();
  scroll.registerAnchorLayout(FilterAnchor.BEAM, 900);
  // The second layout comes after the request was used up, so 900 stays the target.
  scroll.registerAnchorLayout(FilterAnchor.BEAM, 950);
  await nextFrame();
  expect(scrollTo.mock.calls).toEqual([[{ y: 900, animated: true }]]);
});

test('a section that stands already is scrolled to as soon as it is asked for', async () => {
  const { scroll, rerender } = await openAt();
  scroll.registerAnchorLayout(FilterAnchor.MODEL, 500);
  await rerender({ anchorId: FilterAnchor.MODEL, setDisplayAdvancedFilters });
  await nextFrame();
  // The 500 of the layout plus the extra 112 for this section.
  expect(scrollTo).toHaveBeenCalledWith({ y: 612, animated: true });
  expect(setDisplayAdvancedFilters).not.toHaveBeenCalled();
});

test('closing forgets the section that never came', async () => {
  const { scroll } = await openAt(FilterAnchor.MODEL);
  scroll.resetScroll();
  scroll.registerAnchorLayout(FilterAnchor.MODEL, 500);
  await nextFrame();
  expect(scrollTo.mock.calls).toEqual([[{ y: 0, animated: false }]]);
});
