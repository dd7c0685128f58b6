import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import type { FilterAnchorId } from './filterAnchors';
import { useFilterContext } from './state/FilterContext';

/** A section that the screen can scroll to; it stands directly in the scrolled content. */
export const AnchorSection = ({
  anchor,
  children,
}: PropsWithChildren<{ anchor: FilterAnchorId }>) => {
  const { registerAnchorLayout } = useFilterContext();
  return (
    <View onLayout={({ nativeEvent }) => registerAnchorLayout(anchor, nativeEvent.layout.y)}>
      {children}
    </View>
  );
};
