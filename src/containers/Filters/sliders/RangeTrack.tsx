/*
 * Draws a track with one or two thumbs and turns drags, taps and screen reader actions into
 * values. Thumb positions live in shared values as fractions of the rail, 0 to 1, which worklets
 * move on the UI thread. A touch goes through `pick`, which chooses the thumb, then `moveTo`,
 * which moves it and reports new steps, then `settle`, which rests it on a step and reports the
 * end. When the bounds in the props change, a thumb that is not held glides to its new place.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  usePanGesture,
  useTapGesture,
  type PanGestureConfig,
  type TapGestureConfig,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Label, Notch, Rail, RailSelected, Thumb, THUMB_SIZE } from './sliderParts';

const SETTLE = { duration: 120 };
/** In a browser, a finger that goes up or down on the track still scrolls the page. */
type LetsPageScroll = { touchAction: 'pan-y' };
const ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

type Side = 'low' | 'high';

interface Props {
  name: string;
  min: number;
  max: number;
  step: number;
  /**
   * Both bounds must lie within `min` and `max`; they become fractions without a clamp.
   */
  low: number;
  high: number;
  isSingle: boolean;
  /** Shown above the low thumb. */
  label?: string;
  /** How a screen reader tells a thumb's value. */
  describe: (value: number) => string;
  onTouchStart: () => void;
  onValueChange: (low: number, high: number) => void;
  onTouchEnd: (low: number, high: number) => void;
}

/** The slider's track and thumbs. Dragging runs on the UI thread; JS gets whole steps only. */
export const RangeTrack = ({
  name,
  min,
  max,
  step,
  low,
  high,
  isSingle,
  label,
  describe,
  onTouchStart,
  onValueChange,
  onTouchEnd,
}: Props) => {
  // The thumb under the finger, as JS knows it. The effects skip it, so that a caller passing back
  // a reported step does not pull the thumb off the finger.
  const held = useRef<Side>(undefined);
  // Width of the rail, which is one thumb narrower than the track. Gesture positions count from
  // the track's edge, hence the `THUMB_SIZE / 2` taken off them.
  const width = useSharedValue(0);
  const labelWidth = useSharedValue(0);
  const lowAt = useSharedValue((low - min) / (max - min));
  const highAt = useSharedValue((high - min) / (max - min));
  const moving = useSharedValue<Side>('low');
  const touchedAt = useSharedValue(0);
  /** From the finger to the middle of the thumb that it holds. */
  const grip = useSharedValue(0);
  // The last step of the moving thumb; JS hears of a move only when it gives another one.
  const lastValue = useSharedValue(low);

  useEffect(() => {
    if (held.current !== 'low') lowAt.set(withTiming((low - min) / (max - min), SETTLE));
  }, [low, min, max, lowAt]);
  useEffect(() => {
    if (held.current !== 'high') highAt.set(withTiming((high - min) / (max - min), SETTLE));
  }, [high, min, max, highAt]);

  // The other bound comes from the props, so the caller gets a full pair.
  const report = (tell: Props['onValueChange'], side: Side, value: number) =>
    side === 'low' ? tell(value, high) : tell(low, value);
  const handleStart = (side: Side) => {
    held.current = side;
    onTouchStart();
  };
  const handleStep = (side: Side, value: number) => report(onValueChange, side, value);
  const handleEnd = (side: Side, value: number) => {
    held.current = undefined;
    report(onTouchEnd, side, value);
  };

  const toValue = (fraction: number) => {
    'worklet';
    // Steps count from `min`. With min 5, max 1000 and step 10, fraction 0.5 gives 49.75 steps,
    // rounded to 50, so 505; fraction 1 rounds to 1005 and is capped at 1000.
    return Math.min(min + Math.round((fraction * (max - min)) / step) * step, max);
  };
  // `direction` is negative for a drag to the left and 0 for a tap; with 0, overlapping thumbs go
  // by the side of the low one that was touched. Thumbs that lie apart go by distance, and the low
  // one wins a tie.
  const pick = (x: number, direction: number) => {
    'worklet';
    const lowX = lowAt.get() * width.get();
    const highX = highAt.get() * width.get();
    const toLow = Math.abs(x - lowX);
    const toHigh = Math.abs(x - highX);
    // Where the thumbs cover each other, the way that the finger goes tells which one is meant.
    const isLow = highX - lowX < THUMB_SIZE / 2 ? (direction || x - lowX) < 0 : toLow <= toHigh;
    moving.set(isSingle || isLow ? 'low' : 'high');
    const thumbX = moving.get() === 'low' ? lowX : highX;
    // Close to the thumb the offset is kept, so it does not jump under the finger; farther away it
    // is 0 and the thumb comes to the finger.
    grip.set(Math.abs(thumbX - x) < THUMB_SIZE ? thumbX - x : 0);
    lastValue.set(toValue(thumbX / width.get()));
  };
  const moveTo = (x: number) => {
    'worklet';
    const isLow = moving.get() === 'low';
    // Each thumb stops at the other, so the low bound cannot pass the high one.
    const from = isLow ? 0 : lowAt.get();
    const to = isLow && !isSingle ? highAt.get() : 1;
    const fraction = Math.min(Math.max((x + grip.get()) / width.get(), from), to);
    (isLow ? lowAt : highAt).set(fraction);
    const value = toValue(fraction);
    if (value === lastValue.get()) return;
    lastValue.set(value);
    scheduleOnRN(handleStep, moving.get(), value);
  };
  const settle = () => {
    'worklet';
    const at = (lastValue.get() - min) / (max - min);
    (moving.get() === 'low' ? lowAt : highAt).set(withTiming(at, SETTLE));
    scheduleOnRN(handleEnd, moving.get(), lastValue.get());
  };

  const panConfig: PanGestureConfig & LetsPageScroll = {
    touchAction: 'pan-y',
    testID: `${name}_slider_pan`,
    // A finger that goes up or down scrolls the page.
    activeOffsetX: [-4, 4],
    failOffsetY: [-12, 12],
    onBegin: ({ x }) => {
      'worklet';
      touchedAt.set(x);
    },
    onActivate: ({ x }) => {
      'worklet';
      // Measured from where the finger came down, not from where the drag was recognised, so the
      // travel in between is not lost.
      pick(touchedAt.get() - THUMB_SIZE / 2, x - touchedAt.get());
      // Must go out before the first step: it marks the thumb as held.
      scheduleOnRN(handleStart, moving.get());
    },
    onUpdate: ({ x }) => {
      'worklet';
      moveTo(x - THUMB_SIZE / 2);
    },
    onDeactivate: () => {
      'worklet';
      settle();
    },
  };
  const tapConfig: TapGestureConfig & LetsPageScroll = {
    touchAction: 'pan-y',
    onDeactivate: ({ x, canceled }) => {
      'worklet';
      if (canceled) return;
      pick(x - THUMB_SIZE / 2, 0);
      // A tap beside the middle of a nearby thumb leaves an offset and changes nothing.
      if (grip.get() !== 0) return;
      scheduleOnRN(handleStart, moving.get());
      moveTo(x - THUMB_SIZE / 2);
      settle();
    },
  };
  // The gesture that activates first cancels the other, so a drag does not also end as a tap.
  const gesture = useCompetingGestures(usePanGesture(panConfig), useTapGesture(tapConfig));

  const lowStyle = useAnimatedStyle(() => ({
    opacity: width.get() > 0 ? 1 : 0,
    transform: [{ translateX: lowAt.get() * width.get() }],
  }));
  const highStyle = useAnimatedStyle(() => ({
    opacity: width.get() > 0 ? 1 : 0,
    transform: [{ translateX: highAt.get() * width.get() }],
  }));
  const selectedStyle = useAnimatedStyle(() => {
    const from = isSingle ? 0 : lowAt.get();
    const to = isSingle ? lowAt.get() : highAt.get();
    // The bar is as wide as the rail and scales from its left edge: 0.25 to 0.75 of a rail 200
    // wide moves it by 50 and shrinks it to 100. A negative scale would mirror it, hence the 0.
    return { transform: [{ translateX: from * width.get() }, { scaleX: Math.max(to - from, 0) }] };
  });
  const labelStyle = useAnimatedStyle(() => {
    // Centred over the low thumb, but kept within the track, which is the rail plus one thumb.
    const middle = lowAt.get() * width.get() + THUMB_SIZE / 2 - labelWidth.get() / 2;
    const last = width.get() + THUMB_SIZE - labelWidth.get();
    return {
      opacity: labelWidth.get() > 0 ? 1 : 0,
      transform: [{ translateX: Math.min(Math.max(middle, 0), last) }],
    };
  });

  const thumb = (side: Side, value: number) => ({
    testID: `${name}_thumb`,
    accessible: true,
    accessibilityRole: 'adjustable' as const,
    accessibilityLabel: [
      name.replaceAll('_', ' '),
      ...(isSingle ? [] : [side === 'low' ? 'minimum' : 'maximum']),
    ].join(' '),
    accessibilityValue: { min, max, now: value, text: describe(value) },
    accessibilityActions: ACTIONS,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => {
      const moved = value + (nativeEvent.actionName === 'increment' ? step : -step);
      // The same stops as for a drag: with low and high both 20, an increment of the low thumb
      // stays at 20.
      const from = side === 'low' ? min : low;
      const to = side === 'low' && !isSingle ? high : max;
      // One action is a whole choice, so it is reported as an end, with no start before it.
      report(onTouchEnd, side, Math.min(Math.max(moved, from), to));
    },
  });

  return (
    <GestureDetector gesture={gesture}>
      <View testID={`${name}_slider`} style={[styles.track, !!label && styles.labelled]}>
        <View
          style={styles.rail}
          onLayout={({ nativeEvent }) => width.set(nativeEvent.layout.width)}
        >
          <Rail />
          <Animated.View style={[styles.selected, selectedStyle]}>
            <RailSelected />
          </Animated.View>
        </View>
        {!!label && (
          <>
            <Animated.View
              aria-hidden
              style={[styles.label, labelStyle]}
              onLayout={({ nativeEvent }) => labelWidth.set(nativeEvent.layout.width)}
            >
              <Label text={label} />
            </Animated.View>
            <Animated.View style={[styles.notch, lowStyle]}>
              <Notch />
            </Animated.View>
          </>
        )}
        <Animated.View style={[styles.thumb, lowStyle]} {...thumb('low', low)}>
          <Thumb />
        </Animated.View>
        {!isSingle && (
          <Animated.View style={[styles.thumb, highStyle]} {...thumb('high', high)}>
            <Thumb />
          </Animated.View>
        )}
      </View>
    </GestureDetector>
  );
};

const TRACK_HEIGHT = 48;
/**
 * Centres the thumb in the lower 48 of the track; a label adds its 32 above that.
 */
const THUMB_MARGIN = (TRACK_HEIGHT - THUMB_SIZE) / 2;

const styles = StyleSheet.create({
  track: { alignSelf: 'stretch', height: TRACK_HEIGHT, justifyContent: 'flex-end' },
  labelled: { height: TRACK_HEIGHT + 32 },
  rail: { marginHorizontal: THUMB_SIZE / 2, marginBottom: TRACK_HEIGHT / 2 - 1.5 },
  selected: { position: 'absolute', left: 0, right: 0, transformOrigin: 'left' },
  thumb: { position: 'absolute', left: 0, bottom: THUMB_MARGIN },
  label: { position: 'absolute', left: 0, bottom: TRACK_HEIGHT - THUMB_MARGIN + 8 },
  notch: {
    position: 'absolute',
    left: THUMB_SIZE / 2 - 5,
    bottom: TRACK_HEIGHT - THUMB_MARGIN + 3,
  },
});
