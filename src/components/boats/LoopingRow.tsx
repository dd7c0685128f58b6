import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GestureDetector,
  usePanGesture,
  type PanGestureConfig,
} from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { CAROUSEL_HEIGHT, CAROUSEL_HORIZONTAL_PADDING, CAROUSEL_ITEM_WIDTH } from './carouselSizes';
import { getRestingPlace } from './getRestingPlace';

const SWIPE_START = 10;
const SETTLE = { duration: 500, easing: Easing.out(Easing.poly(4)) };

const remainder = (value: number, divisor: number) => {
  'worklet';
  return ((value % divisor) + divisor) % divisor;
};

interface SlotProps {
  index: number;
  slots: number;
  place: SharedValue<number>;
  children: ReactNode;
}

/** Positions one card, which wraps around from one end of the row to the other. */
const Slot = ({ index, slots, place, children }: SlotProps) => {
  const position = useAnimatedStyle(() => {
    const slot = remainder(index - place.get() + 1, slots) - 1;
    return { transform: [{ translateX: slot * CAROUSEL_ITEM_WIDTH }] };
  });
  return <Animated.View style={[styles.slot, position]}>{children}</Animated.View>;
};

interface LoopingRowProps {
  count: number;
  width: number;
  renderCard: (index: number) => ReactNode;
  /** Told which card the row rests on. */
  onRest: (index: number) => void;
}

/** Cards side by side that a finger turns like a wheel: after the last comes the first. */
export const LoopingRow = ({ count, width, renderCard, onRest }: LoopingRowProps) => {
  /** Index of the card at the left edge. Does not wrap: it can be negative or exceed `count`. */
  const place = useSharedValue(0);
  const grip = useSharedValue(0);

  const swipeConfig: PanGestureConfig & { touchAction: 'pan-y' } = {
    // A vertical drag or a tap starts no swipe, and goes on scrolling the page.
    activeOffsetX: [-SWIPE_START, SWIPE_START],
    touchAction: 'pan-y',
    onActivate: () => {
      'worklet';
      grip.set(place.get());
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      place.set(grip.get() - translationX / CAROUSEL_ITEM_WIDTH);
    },
    onDeactivate: ({ velocityX }) => {
      'worklet';
      const target = getRestingPlace(place.get(), -velocityX);
      place.set(
        withTiming(target, SETTLE, (isFinished) => {
          if (isFinished) scheduleOnRN(onRest, remainder(target, count));
        }),
      );
    },
  };
  const swipe = usePanGesture(swipeConfig);

  // A wide row shows some cards a second time.
  const needed = Math.ceil(width / CAROUSEL_ITEM_WIDTH) + 1;
  const slots = Math.ceil(needed / count) * count;

  return (
    <GestureDetector gesture={swipe}>
      <View collapsable={false} style={[styles.row, { width }]}>
        {Array.from({ length: slots }, (_, index) => (
          <Slot key={index} index={index} slots={slots} place={place}>
            {renderCard(index % count)}
          </Slot>
        ))}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({
  row: {
    height: CAROUSEL_HEIGHT,
    marginLeft: CAROUSEL_HORIZONTAL_PADDING,
    overflow: 'hidden',
  },
  slot: { position: 'absolute', left: 0, top: 0 },
});
