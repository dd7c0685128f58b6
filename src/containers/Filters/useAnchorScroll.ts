/*
 * Brings two things together that can come in either order: the section asked for and the layout
 * that tells where it stands. Both are kept in refs, so recording them causes no render. Whichever
 * comes second starts the scroll, and starting it uses up the request.
 */
import { useCallback, useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';

import {
  ADVANCED_FILTER_ANCHORS,
  FilterAnchor,
  type FilterAnchorId,
} from '@/utils/search/searchFields';

/** How much further than its top a section is scrolled. */
const EXTRA_OFFSETS: Partial<Record<FilterAnchorId, number>> = { [FilterAnchor.MODEL]: 112 };

/** Scrolls once to the section that the screen was opened at, as soon as it has its place. */
export const useAnchorScroll = ({
  anchorId,
  setDisplayAdvancedFilters,
}: {
  anchorId?: FilterAnchorId;
  setDisplayAdvancedFilters: (shown: boolean) => void;
}) => {
  const scrollViewRef = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef(new Map<FilterAnchorId, number>());
  const pending = useRef<FilterAnchorId>(undefined);

  const scrollToPending = useCallback(() => {
    const anchor = pending.current;
    const top = anchor && tops.current.get(anchor);
    // Compares with undefined because 0 is a valid place, that of a section at the very top.
    if (anchor === undefined || top === undefined) return;
    // Cleared before the frame is requested, so a later layout of the same section does not scroll
    // again.
    pending.current = undefined;
    requestAnimationFrame(() =>
      scrollViewRef.current?.scrollTo({ y: top + (EXTRA_OFFSETS[anchor] ?? 0), animated: true }),
    );
  }, []);

  useEffect(() => {
    if (!anchorId) return;
    pending.current = anchorId;
    // An advanced section has to be shown before it can report a layout.
    if (ADVANCED_FILTER_ANCHORS.has(anchorId)) setDisplayAdvancedFilters(true);
    scrollToPending();
  }, [anchorId, setDisplayAdvancedFilters, scrollToPending]);

  const registerAnchorLayout = useCallback(
    (anchor: FilterAnchorId, top: number) => {
      // Kept for sections nobody asked for as well, as one of them may be asked for later.
      tops.current.set(anchor, top);
      if (anchor === pending.current) scrollToPending();
    },
    [scrollToPending],
  );

  const resetScroll = useCallback(() => {
    // The recorded places stay; what is dropped is the request still waiting for one.
    pending.current = undefined;
    scrollViewRef.current?.scrollTo({ y: 0, animated: false });
  }, []);

  return { scrollViewRef, registerAnchorLayout, resetScroll };
};
