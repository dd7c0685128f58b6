/*
 * Draws a dealer's listing counts as a row of equally wide tiles, each with the number above its
 * label. Every render builds the tile list from the two counts, drops the tiles that are not to be
 * shown and maps the rest to views.
 */
import { StyleSheet, Text, View } from 'react-native';

import { legacyColors, radius } from '@/theme';

interface Props {
  activeListings: number;
  soldListings: number;
}

export const DealerListingsStats = ({ activeListings, soldListings }: Props) => {
  // The active count is shown even at 0, the sold count only above 0: 12 and 0 give a single tile
  // that fills the row, 12 and 3 give two. The labels also serve as React keys, so they must
  // differ.
  const tiles = [
    { label: 'Active Listings', count: activeListings, isShown: true },
    { label: 'Sold Listings', count: soldListings, isShown: soldListings > 0 },
  ];
  return (
    <View style={styles.row}>
      {tiles
        .filter(({ isShown }) => isShown)
        .map(({ label, count }) => (
          <View key={label} style={styles.tile}>
            <Text style={[styles.text, styles.count]}>{count}</Text>
            <Text style={styles.text}>{label}</Text>
          </View>
        ))}
    </View>
  );
};

const { fontSizes, fontWeights, title, color } = legacyColors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  tile: {
    flex: 1,
    alignItems: 'center',
    padding: 12,
    borderRadius: radius.md,
    backgroundColor: color.lightBlueBackground,
  },
  text: {
    fontFamily: title.family,
    fontSize: fontSizes.statsLabel,
    lineHeight: 20,
    color: color.gray5,
  },
  count: { fontSize: fontSizes.statsNumber, lineHeight: 24, fontWeight: fontWeights.bold },
});
