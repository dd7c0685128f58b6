import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { AnchorSection } from '../AnchorSection';
import type { FilterAnchorId } from '../filterAnchors';
import { FilterSection } from './FilterSection';

/** The card of a field that opens a picker; the field brings its own room. */
export const PickerSection = ({
  anchor,
  children,
}: PropsWithChildren<{ anchor: FilterAnchorId }>) => (
  <AnchorSection anchor={anchor}>
    <FilterSection style={styles.card}>{children}</FilterSection>
  </AnchorSection>
);

const styles = StyleSheet.create({ card: { paddingBottom: 0 } });
