/*
 * Draws a block with a band of light passing over it until `visible` is set, then the children.
 * The band is as wide as the block and travels from one width left of it to one width right. It is
 * out of sight at both ends, so the restart does not show.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

const SHIMMER_COLORS = ['#ededed', '#f3f3f3', '#ededed'];

interface WrappedShimmerPlaceholderProps extends ViewProps {
  /** True once the content is there: the children take the block's place. */
  visible?: boolean;
  width?: number;
  height?: number;
  /**
   * Applied last, so it wins over `style` and over `width` and `height`.
   */
  shimmerStyle?: ViewProps['style'];
  shimmerColors?: readonly string[];
  shimmerContainerProps?: ViewProps;
}

/** The shimmering block that stands in for content while it loads. */
export const WrappedShimmerPlaceholder = ({
  testID = 'skeleton-loader',
  visible = false,
  width = 200,
  height = 15,
  style,
  shimmerStyle,
  shimmerColors = SHIMMER_COLORS,
  shimmerContainerProps,
  children,
  ...view
}: WrappedShimmerPlaceholderProps) => {
  // The block's `testID`, `style` and other view props are not applied to the children's frame;
  // only `shimmerContainerProps` stays.
  if (visible) return <View {...shimmerContainerProps}>{children}</View>;

  // Two colours are enough, as the first then serves as the end too. It also fills the block, so
  // the band's edge blends in.
  const [edge, middle, end = edge] = shimmerColors as [string, string, string?];
  return (
    <View {...shimmerContainerProps}>
      <View
        {...view}
        testID={testID}
        style={[{ width, height, backgroundColor: edge }, styles.block, style, shimmerStyle]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, LIGHT]}>
          <LinearGradient
            colors={[edge, middle, end]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </View>
    </View>
  );
};

// Made once: a browser styles the whole page anew for every further rule.
const PASSING = css.keyframes({
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
});
const LIGHT = {
  animationName: PASSING,
  animationDuration: 1400,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/**
 * Without the clipping the band would be seen beside the block.
 */
const styles = StyleSheet.create({ block: { overflow: 'hidden', borderRadius: 4 } });
