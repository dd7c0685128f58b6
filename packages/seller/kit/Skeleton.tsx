/*
 * Hides its children behind a pulsing block until loading ends. The children are laid out from the
 * start at zero opacity, so their first layout gives the block its size, and the pulse lies over
 * them while loading lasts. One shared value drives the block's colour through the theme's list.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { primaryTheme } from '../theme';
import { getColorFromSequence } from './pulseColors';

const ANIMATION_DURATION = 2500;
const ANIMATION_DELAY = 400;

const { radius } = primaryTheme.sizes.border;
const { pulseColors } = primaryTheme.colors.skeleton;

interface Props extends ViewProps {
  isLoading?: boolean;
  animation?: 'pulse' | 'none';
  circle?: boolean;
  width?: number;
  height?: number;
  skeletonStyle?: ViewProps['style'];
}

const Pulse = ({ animation, circle }: Required<Pick<Props, 'animation' | 'circle'>>) => {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (animation === 'none') return;
    const sweep = withTiming(2, { duration: ANIMATION_DURATION });
    // The delay wraps the repeat, so it is waited out once. Halved, a sweep from 0 to 2 already
    // runs through the colours and back again, so every 2500 ms sweep ends on the first colour and
    // the reversal shows no jump.
    progress.set(withDelay(ANIMATION_DELAY, withRepeat(sweep, -1, true)));
    return () => {
      // The repeat has no end of its own, so cleanup has to stop it; the reset lets the next pulse
      // start from the first colour.
      cancelAnimation(progress);
      progress.set(0);
    };
  }, [animation, progress]);
  const color = useAnimatedStyle(() => ({
    backgroundColor: getColorFromSequence(pulseColors, progress.get() / 2),
  }));
  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { borderRadius: circle ? radius.s96 : radius.s4 }, color]}
    />
  );
};

/** Stands in for its content, in the content's own size, while that loads. */
export const Skeleton = ({
  children,
  isLoading = true,
  animation = 'pulse',
  circle = false,
  width,
  height,
  skeletonStyle,
  style,
  ...props
}: Props) => {
  const [size, setSize] = useState<{ width: number; height: number }>();
  // Even with isLoading false, nothing shows before the first layout. Once shown, the width and
  // height props alone apply and both styles are dropped.
  const isShown = size !== undefined && !isLoading;
  const unmeasured = [{ width, height }, skeletonStyle, style];

  return (
    <View
      {...props}
      style={isShown ? { width, height } : size ? [size, skeletonStyle] : unmeasured}
      onLayout={({ nativeEvent }) => {
        const { width: across, height: down } = nativeEvent.layout;
        // Keeps the first measurement, so later layouts leave the block's size as it is.
        setSize((measured) => measured ?? { width: across, height: down });
      }}
    >
      <View style={!isShown && styles.hidden}>{children}</View>
      {isLoading && <Pulse animation={animation} circle={circle} />}
    </View>
  );
};

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
