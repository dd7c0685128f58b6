import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isDetox } from '@/shared/constants/platform';
import { legacyColors } from '@/theme';

import { LoginPanel } from './LoginPanel';
import { RESTING_TRANSLATE_Y } from './loginPanelMotion';
import { useLoginPanelAnimation } from './useLoginPanelAnimation';
import { useShouldDisplayLoginPanel } from './useShouldDisplayLoginPanel';

const SPACE_BELOW = 24;

/** The panel's lower end lies below the screen's edge: the bounce of its entrance shows no gap. */
const useSpaceBelow = () => ({
  paddingBottom: RESTING_TRANSLATE_Y + Math.max(SPACE_BELOW, useSafeAreaInsets().bottom),
});

/** At once in its place, for automated runs. */
export const AutomationLoginPanel = () => (
  <View style={[styles.panel, styles.resting]}>
    <LoginPanel style={useSpaceBelow()} />
  </View>
);

export const AnimatedLoginPanel = () => {
  const { animatedStyle, hasAnimated } = useLoginPanelAnimation();
  const spaceBelow = useSpaceBelow();

  if (hasAnimated) return <AutomationLoginPanel />;
  return (
    <Animated.View testID="animated-view" style={[styles.panel, animatedStyle]}>
      <LoginPanel style={spaceBelow} />
    </Animated.View>
  );
};

/** The ways to sign in, unless a sign-in or sign-out is under way. */
export const Wrapper = () => {
  const shouldDisplay = useShouldDisplayLoginPanel();
  if (isDetox) return <AutomationLoginPanel />;
  return shouldDisplay && <AnimatedLoginPanel />;
};

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: legacyColors.loginBackgroundColor,
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.2)',
  },
  resting: { bottom: -RESTING_TRANSLATE_Y },
});
