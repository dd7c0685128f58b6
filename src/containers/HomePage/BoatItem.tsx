/*
 * Draws one boat type as a tile that can be pressed: a round picture above a centred label. The
 * optional props decide its form: without an image a spinner fills the circle, and without a press
 * handler the tile is disabled.
 */
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { LoadingImage } from '@/shared/components/pictures/LoadingImage';
import { snakeCase } from '@/shared/lib/snakeCase';
import { legacyColors } from '@/theme';

interface Props {
  /** The label; none for a placeholder. */
  type?: string;
  /**
   * Left out, the tile cannot be pressed.
   */
  handlePress?: () => void;
  /**
   * An empty string counts as no image and shows the spinner.
   */
  image?: string;
  /** Whether the window is wider than high. */
  isWide: boolean;
}

/**
 * Three tiles take 3 × 32% = 96% of a row, or 3 × 33% = 99% when wide, and flexGrow shares out the
 * rest.
 */
export const BoatItem = ({ type = '', handlePress, image, isWide }: Props) => (
  <TouchableOpacity
    testID={`${snakeCase(type)}_button`}
    accessibilityRole="button"
    accessibilityLabel={`${type} Button`}
    activeOpacity={0.6}
    disabled={!handlePress}
    onPress={handlePress}
    style={[styles.tile, { flexBasis: isWide ? '33%' : '32%' }]}
  >
    {image ? (
      <LoadingImage source={image} style={[styles.picture, styles.circle]} />
    ) : (
      <View style={[styles.picture, styles.circle, styles.empty]}>
        <ActivityIndicator size="small" color={legacyColors.accent} />
      </View>
    )}
    <Text allowFontScaling={false} style={styles.label}>
      {type}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 8,
    minHeight: 135,
    paddingTop: 10,
    marginBottom: 5,
  },
  picture: { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 40 },
  empty: { backgroundColor: legacyColors.main },
  label: {
    color: legacyColors.font.light,
    fontFamily: legacyColors.title.family,
    fontSize: 14,
    paddingHorizontal: 6,
    textAlign: 'center',
  },
});
