import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { useFilterContext } from '../filterState';
import type { FilterAnchorId } from './filterAnchors';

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
