/*
 * Holds the filter sections in a scroll view whose ref the context shares. Scrolling is off while
 * lockedScroll is set, which controls such as sliders do through setLockedScroll.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

import { useFilterContext } from '../filterState';

/** Scrolls the filters' sections. */
export const ContentContainer = ({ children }: PropsWithChildren) => {
  const { scrollViewRef, lockedScroll } = useFilterContext();
  return (
    <ScrollView
      ref={scrollViewRef}
      testID="filter_view"
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={!lockedScroll}
    >
      {children}
    </ScrollView>
  );
};
