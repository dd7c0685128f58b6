/*
 * Draws the like heart in one of two ways, chosen by a feature flag: a picture of fixed size, or
 * an SVG path coloured by props. `memo` skips renders while the props stay the same, but the flag
 * hook can still cause one from within.
 */
import { Image } from 'expo-image';
import { memo } from 'react';
import { Path, Svg } from 'react-native-svg';

import { images, legacyColors } from '@/theme';
import { useHeartFeatureFlags } from '@/utils/remoteConfig';

const PICTURE_SIZE = { width: 40.8, height: 40.8 };
const HEART =
  'M2 9.5a5.5 5.5 0 0 1 9.591-3.676.56.56 0 0 0 .818 0A5.49 5.49 0 0 1 22 9.5c0 2.29-1.5 4-3 5.5l-5.492 5.313a2 2 0 0 1-3 .019L5 15c-1.5-1.5-3-3.2-3-5.5Z';

interface HeartIconProps {
  /** Outline colour of the unfilled heart; `fillColor` is the colour inside it. */
  color?: string;
  fillColor?: string;
  selectedColor?: string;
  selectedFillColor?: string;
  size?: number;
  filled?: boolean;
  /**
   * Doesn't change the size; it only picks the test ID of the picture and has no effect on the
   * SVG.
   */
  isLargerHeart?: boolean;
}

export const HeartIcon = memo(function HeartIcon({
  color = legacyColors.likeButton,
  selectedColor = legacyColors.likeButton,
  fillColor = legacyColors.toolbarSemiTransparent,
  selectedFillColor = legacyColors.likeButton,
  size = 20,
  filled = false,
  isLargerHeart = false,
}: HeartIconProps) {
  const { isLargerHeartIconEnabled } = useHeartFeatureFlags();

  // The picture ignores `size` and the colours, so a caller asking for 20 still gets 40.8 by 40.8
  // here.
  if (isLargerHeartIconEnabled) {
    return (
      <Image
        source={filled ? images.heartFilled : images.heart}
        style={PICTURE_SIZE}
        cachePolicy="memory"
        testID={isLargerHeart ? 'heart-icon-large' : 'heart-icon'}
      />
    );
  }
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={HEART}
        fill={filled ? selectedFillColor : fillColor}
        stroke={filled ? selectedColor : color}
        strokeWidth={3}
        strokeLinejoin="round"
      />
    </Svg>
  );
});
