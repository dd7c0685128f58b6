/*
 * Draws grey placeholder cards in the rough shape of results, each with a shimmering picture above
 * three still lines; it takes no input.
 */
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/shared/components/WrappedShimmerPlaceholder';
import { legacyColors } from '@/theme';

/**
 * Serves only as keys: its length sets how many cards appear.
 */
const CARDS = [0, 1, 2];
const PICTURE_HEIGHT = 290;

/** Results that are on their way. */
export const LoadingCard = () => (
  <View testID="loading_skeleton" style={styles.cards}>
    {CARDS.map((key) => (
      <View key={key} style={styles.card}>
        <WrappedShimmerPlaceholder shimmerStyle={styles.picture} />
        <View style={[styles.line, styles.title]} />
        <View style={[styles.line, styles.price]} />
        <View style={[styles.line, styles.place]} />
      </View>
    ))}
  </View>
);

/**
 * The three lines share one style and differ in width, standing in for title, price and place.
 */
const styles = StyleSheet.create({
  cards: { gap: 8 },
  card: { paddingBottom: 16, backgroundColor: legacyColors.card },
  picture: { width: '100%', height: PICTURE_HEIGHT },
  line: { height: 14, marginTop: 12, marginLeft: 16, borderRadius: 4, backgroundColor: '#ededed' },
  title: { width: '55%' },
  price: { width: '25%' },
  place: { width: '70%' },
});
