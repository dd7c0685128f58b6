import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/shared/components/layout/WrappedShimmerPlaceholder';
import { legacyColors } from '@/theme';

const CARDS = [0, 1, 2];
/**
 * The widths serve as React keys too, so each must differ from the others.
 */
const LINE_WIDTHS = ['55%', '25%', '60%', '45%'] as const;

/** Results that are on their way. */
export const LoadingCard = () => (
  <View testID="loading_skeleton" style={styles.cards}>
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

/**
 * The picture's height follows from its width: 360 wide gives 240 high.
 */
const styles = StyleSheet.create({
  cards: { gap: 8 },
  card: { paddingBottom: 16, backgroundColor: legacyColors.card },
  picture: { width: '100%', height: 'auto', aspectRatio: 3 / 2 },
  line: { height: 14, marginTop: 10, marginLeft: 16, borderRadius: 4, backgroundColor: '#ededed' },
});
