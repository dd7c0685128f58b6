/*
 * Shows the logo over three turning waves, then fades to a check mark once `shouldStopLoop` is
 * true and reports the end. The movement lives in Reanimated shared values, which change on the UI
 * thread without rendering the component. One flag drives both hooks: it stops the turning and
 * starts the fades. The end of the fade-in has to be passed back from the UI thread before the
 * callback can run.
 */
import { Image } from 'expo-image';
import Check from 'lucide-react-native/icons/check';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { setting } from '@/platform/settings';
import { legacyColors } from '@/theme';

/**
 * Reanimated repeats without end when the count is negative.
 */
const ENDLESS = -1;
/**
 * Both fades start together, so the check mark is complete after 750 ms, while the waves need
 * another 250 ms to vanish.
 */
const FADE_OUT = { duration: 1000, easing: Easing.out(Easing.exp) };
const FADE_IN = { duration: 750, easing: Easing.out(Easing.exp) };

/** Turns about its own centre, once in `duration`, until it is stopped. */
const useWave = (duration: number, isStopped: boolean) => {
  const turn = useSharedValue(0);
  // When `isStopped` turns true, the cleanup of the previous run halts the wave at its present
  // angle and the early return starts no new turn.
  useEffect(() => {
    if (isStopped) return undefined;
    const easing = Easing.inOut(Easing.ease);
    turn.set(withRepeat(withTiming(1, { duration, easing }), ENDLESS));
    return () => cancelAnimation(turn);
  }, [turn, duration, isStopped]);
  // The value runs from 0 to 1, so 0.25 gives 90deg. Each round starts again at 0, which looks the
  // same as 360deg, so no jump shows.
  return useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get() * 360}deg` }] }));
};

/** The waves give way to the check mark once the match is there. */
const useEnding = (hasMatch: boolean, onEnd: () => void) => {
  const waves = useSharedValue(1);
  const check = useSharedValue(0);
  // Calls the latest `onEnd` without being a dependency, so a new callback from the parent does
  // not restart the fades.
  const handleEnd = useEffectEvent(onEnd);

  useEffect(() => {
    if (!hasMatch) return undefined;
    const end = () => handleEnd();
    waves.set(withTiming(0, FADE_OUT));
    check.set(
      withTiming(1, FADE_IN, (hasEnded) => {
        // `hasEnded` is false for a cancelled fade, for example on unmounting, and then the end is
        // not reported.
        if (hasEnded) scheduleOnRN(end);
      }),
    );
    return () => {
      cancelAnimation(waves);
      cancelAnimation(check);
    };
  }, [hasMatch, waves, check]);

  return {
    wavesStyle: useAnimatedStyle(() => ({ opacity: waves.get() })),
    checkStyle: useAnimatedStyle(() => ({ opacity: check.get() })),
  };
};

const { success, softAccent } = legacyColors.color;
const DARK_WAVE = '#2C4F86';

interface Props {
  testID?: string;
  /** Stops the waves and shows the check mark. */
  shouldStopLoop?: boolean;
  onAnimationComplete: () => void;
}

export const AnimatedLogo = ({ testID, shouldStopLoop = false, onAnimationComplete }: Props) => {
  // With different periods the waves drift against each other: 7, 9 and 12 seconds start a round
  // together again only after 252.
  const frontWave = useWave(7000, shouldStopLoop);
  const middleWave = useWave(9000, shouldStopLoop);
  const backWave = useWave(12000, shouldStopLoop);
  const { wavesStyle, checkStyle } = useEnding(shouldStopLoop, onAnimationComplete);

  return (
    <View testID={testID} style={styles.box}>
      <Animated.View style={[styles.disc, wavesStyle]}>
        <Animated.View style={[styles.wave, backWave]} />
        <Animated.View style={[styles.wave, styles.middleWave, middleWave]} />
        <Animated.View style={[styles.wave, styles.frontWave, frontWave]} />
        <Image
          testID="qm-logo"
          source={setting('LOGO_PICTURE_URL')}
          contentFit="contain"
          style={styles.logo}
        />
      </Animated.View>
      <Animated.View style={[styles.disc, styles.check, checkStyle]}>
        <Check size={24} color={success} />
      </Animated.View>
    </View>
  );
};

/**
 * A wave is twice as wide as the box and starts 39 to its left, so its centre is at -39 + 78 = 39,
 * the middle. Its top lies at 70%, and as the rounded square turns, its edge rises and falls
 * inside the disc, which clips the rest. The logo's horizontal shift is half of its width.
 */
const styles = StyleSheet.create({
  box: { width: 78, height: 78 },
  disc: {
    ...StyleSheet.absoluteFill,
    borderRadius: 39,
    overflow: 'hidden',
    backgroundColor: '#EFF1F6',
  },
  wave: {
    position: 'absolute',
    top: '70%',
    left: '-50%',
    width: 156,
    height: 156,
    borderRadius: 55,
    backgroundColor: DARK_WAVE,
  },
  middleWave: { backgroundColor: softAccent },
  frontWave: { opacity: 0.4 },
  logo: {
    position: 'absolute',
    top: '42%',
    left: '50%',
    width: 36.3,
    height: 36.3,
    transform: [{ translateX: -18.15 }, { translateY: -15.3 }],
  },
  check: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: success },
});
