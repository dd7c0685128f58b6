/*
 * Shows pictures side by side as swipeable pages, with a row of progress bars over the bottom
 * edge. Scrolling writes the horizontal offset to one shared value, from which each bar derives
 * its own position, so a swipe moves the bars without React renders. Pressing a picture toggles
 * full screen for the whole slideshow, changing the height of every page.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

interface ProgressBarProps {
  index: number;
  width: number;
  pageWidth: number;
  scrollOffset: SharedValue<number>;
}

/** The track of one page: full while the page shows, and the bar slides along with a swipe. */
const ProgressBar = ({ index, width, pageWidth, scrollOffset }: ProgressBarProps) => {
  // The input range runs from the page before to the page after, and the track clips whatever
  // slides out of it. With pages 300 wide and bars 50 wide, bar 1 maps offsets 0 to 600 onto -50
  // to 50: at 150 it stands at -25, half in view; at 300 it fills the track; from 600 on it stays
  // at 50, out of sight.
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

const BARS_WIDTH = 280;
const GAP = 10;

interface Props {
  images: readonly { url: string }[];
  /**
   * Sets the scroll view's width as well as each picture's. Paging snaps by the former and the
   * bars count in the latter, so the two must stay equal.
   */
  imageWidth: number;
  imageHeight: number;
  /** Draws pictures at `imageHeight` instead of the low standard height. */
  viewImage: boolean;
}

export const Slideshow = ({ images, imageWidth, imageHeight, viewImage }: Props) => {
  const [isFullScreen, setFullScreen] = useState(false);
  const scrollOffset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.x);
  });

  const normalHeight = viewImage ? imageHeight : 250;
  const height = isFullScreen ? imageHeight - 130 : normalHeight;
  // Divides what the gaps leave over: four pictures give (280 - 3 * 10) / 4 = 62.5 each. For an
  // empty list the result is Infinity, but then no bar is drawn with it.
  const barWidth = (BARS_WIDTH - (images.length - 1) * GAP) / images.length;

  return (
    <View testID="slideshow" style={isFullScreen ? styles.fullScreen : styles.normal}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={10}
        onScroll={onScroll}
        style={[styles.pages, { width: imageWidth }]}
      >
        {images.map(({ url }, index) => (
          <Pressable
            key={`${index}_${url}`}
            testID={`fullscreen_toggle_${index}`}
            onPress={() => setFullScreen(!isFullScreen)}
          >
            <Image source={url} contentFit="contain" style={{ width: imageWidth, height }} />
          </Pressable>
        ))}
      </Animated.ScrollView>
      <View style={[styles.bars, !isFullScreen && styles.centred]}>
        {images.map((_, index) => (
          <ProgressBar
            key={index}
            index={index}
            width={barWidth}
            pageWidth={imageWidth}
            scrollOffset={scrollOffset}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * A scroll view grows to fill its parent by default; `flexGrow: 0` on the pages keeps it as high
 * as the pictures, so that the normal layout can centre it.
 */
const styles = StyleSheet.create({
  track: { height: 2, overflow: 'hidden', backgroundColor: '#ccc' },
  bar: { height: 2, backgroundColor: '#5294d6' },
  normal: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fullScreen: { width: '100%', height: '100%' },
  pages: { flexGrow: 0 },
  bars: { position: 'absolute', bottom: 10, zIndex: 1, flexDirection: 'row', gap: GAP },
  centred: { alignSelf: 'center' },
});
