import { Fragment, type PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

import { useFilterContext } from './state/FilterContext';

/** Scrolls the filters' sections. */
export const ContentContainer = ({ children }: PropsWithChildren) => {
  const { scrollViewRef, lockedScroll, resetCount } = useFilterContext();
  return (
    <ScrollView
      ref={scrollViewRef}
      testID="filter_view"
      bounces={false}
      overScrollMode="never"
      keyboardShouldPersistTaps="handled"
      scrollEnabled={!lockedScroll}
    >
      {/* A reset drops what is half typed as well. */}
      <Fragment key={resetCount}>{children}</Fragment>
    </ScrollView>
  );
};
