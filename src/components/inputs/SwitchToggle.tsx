/*
 * Draws an animated switch controlled by its parent: a press just calls `onPress`, and the
 * movement starts when `switchOn` changes. One shared value runs between 0 for off and 1 for on.
 * Both colours and the knob's position are computed from it, so they stay in step.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, type ViewProps, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

interface Props {
  switchOn: boolean;
  onPress?: () => void;
  testID?: string;
  accessibilityLabel?: string;
  backgroundColorOn?: string;
  backgroundColorOff?: string;
  circleColorOn?: string;
  circleColorOff?: string;
  /** Length of the movement in milliseconds. */
  duration?: number;
  /**
   * Replaces the default track as a whole instead of merging with it. Give a numeric `width` and
   * `padding` too, since the knob's travel is computed from them.
   */
  containerStyle?: ViewStyle;
  circleStyle?: ViewStyle;
  buttonStyle?: ViewProps['style'];
  /** The knob travels to the left. */
  RTL?: boolean;
}

const TRACK: ViewStyle = { width: 45, height: 25, borderRadius: 25, padding: 3 };
const KNOB: ViewStyle = { width: 20, height: 20, borderRadius: 20 };

/**
 * Style sizes may also be strings such as percentages, which cannot enter the sum below; those and
 * missing sizes count as 0.
 */
const points = (size: unknown) => (typeof size === 'number' ? size : 0);

export const SwitchToggle = ({
  switchOn,
  onPress,
  testID,
  accessibilityLabel,
  backgroundColorOn = 'black',
  backgroundColorOff = '#C4C4C4',
  circleColorOn = 'white',
  circleColorOff = '#6D6D6D',
  duration = 300,
  containerStyle = TRACK,
  circleStyle = KNOB,
  buttonStyle,
  RTL = false,
}: Props) => {
  // Starts in the current state, so a switch that is on at first render does not slide into place.
  const progress = useSharedValue(switchOn ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(switchOn ? 1 : 0, { duration }));
  }, [switchOn, duration, progress]);

  // The knob travels over the room left inside the track: 45 - 20 - 2 * 3 = 19 with the default
  // styles. Just `padding` is read, so a track styled with `paddingHorizontal` would count as
  // having none.
  const way =
    points(containerStyle.width) - points(circleStyle.width) - 2 * points(containerStyle.padding);
  // The off position is always a shift of 0. With `RTL` the default knob ends at -19, which suits
  // a layout whose rows start at the right.
  const distance = RTL ? -way : way;

  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      progress.get(),
      [0, 1],
      [backgroundColorOff, backgroundColorOn],
    ),
  }));
  const knobStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [circleColorOff, circleColorOn]),
    transform: [{ translateX: progress.get() * distance }],
  }));

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="switch"
      aria-checked={switchOn}
      accessibilityLabel={accessibilityLabel}
      activeOpacity={0.8}
      hitSlop={12}
      onPress={onPress}
    >
      <Animated.View style={[styles.track, containerStyle, trackStyle]}>
        <Animated.View style={[circleStyle, knobStyle, buttonStyle]} />
      </Animated.View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ track: { flexDirection: 'row', alignItems: 'center' } });
