/*
 * Slides its children in when `isVisible` turns true, asks the owner to hide them after a delay,
 * and slides them out when it turns false. The owner holds the visibility; the shared `offset`
 * drives the motion, and `isDrawn` keeps the view mounted until the way out has ended.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface BottomToastProps extends PropsWithChildren {
  isVisible?: boolean;
  /** Asks the owner to hide the toast, after `timeToHide` milliseconds. */
  onClose?: () => void;
  timeToHide?: number;
  style?: ViewProps['style'];
  /** How far below its place the toast is while shown, and while hidden. */
  defaultPosition?: number;
  hiddenPosition?: number;
  animationDuration?: number;
}

/** Slides its children up from the bottom edge of its parent. */
export const BottomToast = ({
  isVisible = false,
  onClose,
  timeToHide = 3000,
  style,
  defaultPosition = 0,
  hiddenPosition = 54,
  animationDuration = 500,
  children,
}: BottomToastProps) => {
  const offset = useSharedValue(hiddenPosition);
  const [isDrawn, setIsDrawn] = useState(isVisible);
  // Setting state during render makes React render again at once, so the view is there for the
  // slide in. The check on `isDrawn` stops a loop.
  if (isVisible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const duration = animationDuration;
    if (isVisible) {
      offset.set(withTiming(defaultPosition, { duration }));
      const timer = setTimeout(() => onClose?.(), timeToHide);
      // Hiding, unmounting or a changed dependency, a new `onClose` included, cancels the
      // countdown.
      return () => clearTimeout(timer);
    }
    offset.set(
      withTiming(hiddenPosition, { duration }, (hasEnded) => {
        // Showing the toast again midway cancels this animation, which then reports false, so the
        // returning toast stays mounted.
        if (hasEnded) scheduleOnRN(setIsDrawn, false);
      }),
    );
    return undefined;
  }, [isVisible, onClose, timeToHide, defaultPosition, hiddenPosition, animationDuration, offset]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return isDrawn ? (
    <Animated.View style={[styles.toast, style, slide]}>{children}</Animated.View>
  ) : null;
};

const styles = StyleSheet.create({
  toast: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
