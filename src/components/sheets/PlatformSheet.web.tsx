/*
 * Builds the browser's sheet from a modal and one shared value that goes from 0, out of sight, to
 * 1, at rest. The backdrop's opacity and the sheet's offset both follow it. Opening shows the
 * modal and then animates; closing animates first and only then hides the modal and reports, so
 * the content stays visible while it slides out.
 */
import { useImperativeHandle, useState } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { AboveKeyboard } from '@/platform/keyboard';
import { legacyColors } from '@/theme';

import { SHEET_RADIUS, type PlatformSheetProps } from './bottomTabSheetTypes';

const MOVEMENT = { duration: 250, easing: Easing.linear };

/** The browser's sheet: that of the sheet library keeps a hidden copy of its content in the page. */
export const PlatformSheet = ({
  ref,
  title,
  maxHeight,
  footer,
  onClosed,
  children,
}: PlatformSheetProps) => {
  const [isShown, setIsShown] = useState(false);
  const openness = useSharedValue(0);

  const handleClosed = () => {
    setIsShown(false);
    onClosed();
  };

  const present = () => {
    setIsShown(true);
    openness.set(withTiming(1, MOVEMENT));
  };

  const dismiss = () => {
    openness.set(
      withTiming(0, MOVEMENT, (hasEnded) => {
        // The callback runs on the animation's side, so React state has to be changed through
        // scheduleOnRN. If the sheet is presented again midway, hasEnded is false: it stays shown
        // and no closing is reported.
        if (hasEnded) scheduleOnRN(handleClosed);
      }),
    );
  };

  // A press beside a sheet that is still moving would close it by accident.
  const handlePressBeside = () => {
    if (openness.get() === 1) dismiss();
  };

  // Without a dependency list the handle is renewed after each render, so dismiss calls the
  // current onClosed.
  useImperativeHandle(ref, () => ({ present, dismiss }));

  const backdrop = useAnimatedStyle(() => ({ opacity: openness.get() }));
  // The percentage refers to the sheet's own height: at 0.25 it sits 75% of that height lower, at
  // 1 in its place.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(1 - openness.get()) * 100}%` }],
  }));

  return (
    <Modal transparent visible={isShown} aria-label={title} onRequestClose={dismiss}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, backdrop]}>
        <Pressable
          testID="sheet_backdrop"
          style={StyleSheet.absoluteFill}
          onPress={handlePressBeside}
        />
      </Animated.View>
      <Animated.View style={[styles.sheet, { maxHeight: maxHeight ?? '94%' }, slide]}>
        <AboveKeyboard style={styles.content}>
          {children}
          {footer}
        </AboveKeyboard>
      </Animated.View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { flexShrink: 1 },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    backgroundColor: legacyColors.card,
  },
});
