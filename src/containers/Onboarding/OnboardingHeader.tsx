/*
 * Renders the top of the onboarding: a title such as "2 of 4", the back and skip actions, and a
 * bar that grows to the share of questions reached. Title, skip text and percentage all follow
 * from one position, which is derived from the zero-based currentScreen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { Header } from '@/components/layout/Header';

const PROGRESS_TIMING = { duration: 800, easing: Easing.inOut(Easing.ease) };
const PROGRESS_DELAY_MS = 100;

const OnboardingProgress = ({ percent }: { percent: number }) => {
  const width = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ width: `${width.get()}%` }));
  useEffect(() => {
    // The timing starts from whatever width the bar has now, so it grows from 0 on mount and from
    // 25 to 50 on reaching the second of four steps.
    width.set(withDelay(PROGRESS_DELAY_MS, withTiming(percent, PROGRESS_TIMING)));
  }, [width, percent]);

  return (
    <View style={styles.track}>
      <Animated.View style={style}>
        <LinearGradient
          colors={['#2566B0', '#2F90FF']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.line}
        />
      </Animated.View>
    </View>
  );
};

interface Props {
  currentScreen: number;
  totalSections: number;
  onNext: () => void;
  onPrevious: () => void;
}

/** Tells how far the questions have come. The last one cannot be skipped. */
export const OnboardingHeader = ({ currentScreen, totalSections, onNext, onPrevious }: Props) => {
  // Screen 0 of 4 gives 1, hence "1 of 4" and 25 percent; screen 3 gives 4, which empties the skip
  // text and fills the bar.
  const position = currentScreen + 1;
  return (
    <View testID="onboarding_header_container">
      <Header
        title={`${position} of ${totalSections}`}
        capitaliseTitle={false}
        atStart={false}
        hiddenLeftButton={currentScreen === 0}
        onBack={onPrevious}
        actionText={position < totalSections ? 'Skip' : ''}
        onAction={onNext}
      />
      <OnboardingProgress percent={(position / totalSections) * 100} />
    </View>
  );
};

const styles = StyleSheet.create({ track: { height: 3 }, line: { height: 3 } });
