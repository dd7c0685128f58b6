import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { ErrorButton } from '@/components/messages/ErrorButton';
import { SlowNotice } from '@/components/messages/SlowNotice';
import { legacyColors } from '@/theme';

const CARDS = [0, 1, 2];
const LINE_WIDTHS = ['55%', '25%', '60%', '45%'] as const;

/** Results that are on their way. */
export const LoadingCard = () => (
  <View testID="loading_skeleton" style={styles.cards}>
    <SlowNotice />
    {CARDS.map((key) => (
      <View key={key} style={styles.card}>
        <WrappedShimmerPlaceholder shimmerStyle={styles.picture} />
        {LINE_WIDTHS.map((width) => (
          <View key={width} style={[styles.line, { width }]} />
        ))}
      </View>
    ))}
  </View>
);

interface DynamicFooterProps {
  /** False when the list is empty: an error then concerns the first page, not a further one. */
  hasBoats: boolean;
  isLoading: boolean;
  nextPageError?: string;
  getNextPage: () => void;
}

/** What stands below the last result. */
export const DynamicFooter = ({
  hasBoats,
  isLoading,
  nextPageError,
  getNextPage,
}: DynamicFooterProps) => {
  // Deferred: the skeleton is off screen while the list scrolls, and the page often arrives first.
  const isSkeletonDue = useDeferredValue(isLoading);

  if (isLoading && isSkeletonDue) return <LoadingCard />;
  if (!nextPageError) return null;
  return (
    <ErrorButton
      message={hasBoats ? 'Trouble Loading More Boats.' : 'Trouble Loading Boats.'}
      actionText="Try Again?"
      handlePress={getNextPage}
    />
  );
};

const styles = StyleSheet.create({
  cards: { gap: 8 },
  card: { paddingBottom: 16, backgroundColor: legacyColors.card },
  picture: { width: '100%', height: 'auto', aspectRatio: 3 / 2 },
  line: { height: 14, marginTop: 10, marginLeft: 16, borderRadius: 4, backgroundColor: '#ededed' },
});
