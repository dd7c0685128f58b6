/*
 * Draws the heart button of a listing and leaves its state and the press to `useLike`. `isLiked`
 * drives both the icon and the selected state that screen readers hear. Two icons are possible: an
 * outlined one for a navigation bar with fixed colours, and the usual heart, which takes the
 * caller's colours.
 */
import { StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';
import { formatBoatProductName } from '@/utils/boats/texts';
import { useHeartFeatureFlags } from '@/utils/remoteConfig';

import { icons } from '../icons';

import { useLike, type LikedBoat } from './useLike';

interface LikeProps {
  boat: LikedBoat;
  /** Converted to snake case and used as the test id. */
  likeIterationLabel: string;
  /**
   * The four colours are gathered by the rest parameter and passed on to the usual heart. With
   * `isNavBar` they have no effect.
   */
  color?: string;
  selectedColor?: string;
  fillColor?: string;
  selectedFillColor?: string;
  isLargerHeart?: boolean;
  /**
   * Changes what analytics is told about a press, not how the heart looks.
   */
  isFromSavedSearchCarousel?: boolean;
  isNavBar?: boolean;
  style?: ViewProps['style'];
}

/** The heart of a listing. */
export const Like = ({
  boat,
  likeIterationLabel,
  isLargerHeart = false,
  isFromSavedSearchCarousel = false,
  isNavBar = false,
  style,
  ...colors
}: LikeProps) => {
  const { isLiked, handlePress } = useLike(boat, isFromSavedSearchCarousel);
  const { hitSlop } = useHeartFeatureFlags();

  return (
    <View style={style}>
      <TouchableOpacity
        testID={snakeCase(likeIterationLabel)}
        accessibilityRole="button"
        accessibilityLabel={`Like ${formatBoatProductName(boat)}`}
        aria-selected={isLiked}
        activeOpacity={0.6}
        hitSlop={hitSlop}
        onPress={handlePress}
        style={[styles.target, !isLargerHeart && styles.spacing]}
      >
        {isNavBar ? (
          <icons.LikeBoatIcon
            size={20}
            fill={isLiked ? legacyColors.likeButton : 'transparent'}
            stroke={isLiked ? legacyColors.likeButton : 'black'}
          />
        ) : (
          <icons.HeartIcon filled={isLiked} isLargerHeart={isLargerHeart} {...colors} />
        )}
      </TouchableOpacity>
    </View>
  );
};

/** Padding that enlarges the heart's touch target to 48 points without moving the heart. */
const REACH = 14;

/**
 * The negative margin cancels the padding, so the larger touch target takes up no extra room.
 * `spacing` replaces two of the margins: 6 - 14 = -8, which with 14 of padding leaves the heart 6
 * points from the top and right. A larger heart goes without that inset.
 */
const styles = StyleSheet.create({
  target: { zIndex: 5, padding: REACH, margin: -REACH },
  spacing: { marginTop: 6 - REACH, marginRight: 6 - REACH },
});
