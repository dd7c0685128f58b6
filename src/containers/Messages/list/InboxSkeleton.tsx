/*
 * Draws grey rows in the shape of the inbox while the first conversations load. It takes the row,
 * picture and text layout from the same styles as the real rows, so little moves when the data
 * arrives.
 */
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';

import { rowStyles } from './rowStyles';

const DEFAULT_SKELETON_ITEMS = 7;

const SkeletonItem = () => (
  <View testID="skeleton-item" style={rowStyles.row}>
    <WrappedShimmerPlaceholder testID="skeleton-avatar" style={rowStyles.picture} />
    <View testID="skeleton-text-container" style={[rowStyles.texts, styles.texts]}>
      <View testID="skeleton-header-row" style={[rowStyles.header, styles.header]}>
        <WrappedShimmerPlaceholder testID="skeleton-header-title" width={180} height={16} />
        <WrappedShimmerPlaceholder testID="skeleton-header-date" width={60} height={16} />
      </View>
      <WrappedShimmerPlaceholder testID="skeleton-message-line-1" width={245} height={14} />
      <WrappedShimmerPlaceholder testID="skeleton-message-line-2" width={245} height={14} />
    </View>
  </View>
);

/**
 * The rows depend on no props or state, so they are built once when the module loads. Their order
 * never changes, which makes the index a sufficient key.
 */
const ROWS = Array.from({ length: DEFAULT_SKELETON_ITEMS }, (_, index) => (
  <SkeletonItem key={index} />
));

export const InboxSkeleton = () => (
  <View testID="inbox-list-skeleton" style={styles.column}>
    {ROWS}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 5 },
  texts: { gap: 4 },
  header: { justifyContent: 'space-between' },
});
