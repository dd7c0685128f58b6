/*
 * Draws a message above a round window in which two layers of water drift sideways without end.
 * The drawing is two wavelengths wide and moves by one, so the end of each round looks the same as
 * its start.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';

import { legacyColors, primitiveColors } from '@/theme';

import { Text } from '../texts/Text';

const SIZE = 112;
/** Both the wavelength and the distance moved, so that the animation loops without a jump. */
const WAY = 250;

/**
 * Each repeat draws a crest 125 wide and, through `t`, its mirrored trough: 250 in all, 500 for
 * both. A curve reaches half the height of its control point, so `waves(56)` swings between 44 and
 * 68. The rest closes the shape along the bottom.
 */
const waves = (top: number) =>
  `M0 ${top} ${`q${WAY / 4} -24 ${WAY / 2} 0 t${WAY / 2} 0 `.repeat(2)} V${SIZE} H0 Z`;

export const LoadingWaves = ({ message }: { message: string }) => (
  <View style={styles.column}>
    <Text style={styles.message}>{message}</Text>
    <View style={styles.circle}>
      <Animated.View style={[styles.water, DRIFT]}>
        <Svg width={2 * WAY} height={SIZE}>
          <Path d={waves(56)} fill={primitiveColors.brand[300]} />
          <Path d={waves(72)} fill={primitiveColors.brand[700]} />
        </Svg>
      </Animated.View>
    </View>
  </View>
);

/**
 * Linear timing keeps the speed even across the seam. The water starts at -250 and ends at 0, so
 * it covers the circle throughout.
 */
const DRIFT = {
  animationName: { to: { transform: [{ translateX: WAY }] } },
  animationDuration: 2500,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginTop: '10%', marginBottom: 25 },
  message: { marginBottom: 15, color: legacyColors.black, fontSize: 25 },
  circle: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: 100,
    borderColor: legacyColors.dark,
    backgroundColor: legacyColors.card,
  },
  water: { position: 'absolute', left: -WAY },
});
