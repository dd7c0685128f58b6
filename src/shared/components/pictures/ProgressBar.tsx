/*
 * Draws one segment of a paged progress indicator, with its bar moved by the shared scroll offset
 * through an animated style, without a React render for each scroll step.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

interface Props {
  index: number;
  width: number;
  pageWidth: number;
  scrollOffset: SharedValue<number>;
}

/** The track of one page: full while the page shows, and the bar slides along with a swipe. */
export const ProgressBar = ({ index, width, pageWidth, scrollOffset }: Props) => {
  // With pages 400 wide, a track of 100 and index 1, offsets 0 to 800 map to -100 to 100. At 400
  // the bar fills the track; at 600 it has moved 50 to the right, while the bar of index 2 stands
  // at -50. Clamping parks it just outside the track, where the hidden overflow cuts it off.
  const slide = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(
          scrollOffset.get(),
          [pageWidth * (index - 1), pageWidth * (index + 1)],
          [-width, width],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));
  return (
    <View style={[styles.track, { width }]}>
      <Animated.View style={[styles.bar, { width }, slide]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 2, overflow: 'hidden', backgroundColor: '#ccc' },
  bar: { height: 2, backgroundColor: '#5294d6' },
});
