import {
  useIsFocused,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'react-redux';

import { isDetox } from '@/constants/platform';
import { useShouldOnboardUser } from '@/containers/Onboarding/useShouldOnboardUser';
import { SCREENS } from '@/navigation/pages';
import { hasNativeDriver } from '@/platform/motion';
import { useAppSelector } from '@/store/hooks';
import { setHasAnimated } from '@/store/slices/app';
import type { RootState } from '@/store/types';
import { legacyColors } from '@/theme';

import { LandingPicture } from './LandingPicture';
import { LoginHeader } from './LoginHeader';
import { LoginPanel } from './LoginPanel';

const BackgroundWrapper = ({ testID, children }: PropsWithChildren<{ testID?: string }>) => (
  <LandingPicture testID={testID} style={styles.frame}>
    {useIsFocused() && <StatusBar hidden barStyle="light-content" />}
    <LoginHeader />
    {children}
  </LandingPicture>
);

/** How far below its place the login panel starts, and how far below it comes to rest. */
const LOGIN_ANIMATION_INITIAL_TRANSLATE_Y = 500;
const RESTING_TRANSLATE_Y = 50;

const LOGIN_ANIMATION_SPRING_CONFIG = {
  damping: 8,
  stiffness: 35,
  mass: 0.9,
  overshootClamping: false,
};

/** Slides the login panel in the first time it is shown after a start or a sign-out. */
const useLoginPanelAnimation = () => {
  const { dispatch, getState } = useStore<RootState>();
  // Read once, not subscribed to: the animation sets this flag and must not cause a re-render.
  const [hasAnimated] = useState(() => getState().app.hasAnimated);
  // React Native's `Animated`: loading the larger animation library would delay the first screen.
  const [translateY] = useState(() => new Animated.Value(LOGIN_ANIMATION_INITIAL_TRANSLATE_Y));

  useEffect(() => {
    if (hasAnimated) return;
    Animated.spring(translateY, {
      ...LOGIN_ANIMATION_SPRING_CONFIG,
      toValue: RESTING_TRANSLATE_Y,
      useNativeDriver: hasNativeDriver,
    }).start();
    dispatch(setHasAnimated());
  }, [hasAnimated, translateY, dispatch]);

  return { animatedStyle: { transform: [{ translateY }] }, hasAnimated };
};

const SPACE_BELOW = 24;

/** The panel's lower end lies below the screen's edge: the bounce of its entrance shows no gap. */
const useSpaceBelow = () => ({
  paddingBottom: RESTING_TRANSLATE_Y + Math.max(SPACE_BELOW, useSafeAreaInsets().bottom),
});

/** The panel without its animation: for automated tests, and after it has animated once. */
const AutomationLoginPanel = () => (
  <View style={[styles.panel, styles.resting]}>
    <LoginPanel style={useSpaceBelow()} />
  </View>
);

const AnimatedLoginPanel = () => {
  const { animatedStyle, hasAnimated } = useLoginPanelAnimation();
  const spaceBelow = useSpaceBelow();

  if (hasAnimated) return <AutomationLoginPanel />;
  return (
    <Animated.View testID="animated-view" style={[styles.panel, animatedStyle]}>
      <LoginPanel style={spaceBelow} />
    </Animated.View>
  );
};

/**
 * The login panel. Hidden until the tracking permission is resolved, and while a stored session is
 * being restored or a sign-out is running.
 */
const WaysIn = () => {
  const isTrackingSettled = useAppSelector(({ app }) => app.permissions.tracking.initialized);
  const isWorking = useAppSelector(({ auth }) => auth.isWorking);

  if (!isTrackingSettled) return null;
  if (isDetox) return <AutomationLoginPanel />;
  return !isWorking && <AnimatedLoginPanel />;
};

export const LandingPage = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { loading, shouldOnboard } = useShouldOnboardUser();
  const isFocused = useIsFocused();
  // No onboarding for a user whose session is being restored.
  const isWorking = useAppSelector(({ auth }) => auth.isWorking);
  const mustOnboard = !loading && shouldOnboard && !isWorking && isFocused;

  useEffect(() => {
    if (mustOnboard) navigate(SCREENS.ONBOARDING);
  }, [mustOnboard, navigate]);

  return (
    <BackgroundWrapper testID="landing_container">
      {!loading && !shouldOnboard && <WaysIn />}
    </BackgroundWrapper>
  );
};

const styles = StyleSheet.create({
  frame: { paddingTop: 40 },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    maxHeight: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    backgroundColor: legacyColors.loginBackgroundColor,
    boxShadow: '0 -2px 4px rgba(0, 0, 0, 0.2)',
  },
  resting: { bottom: -RESTING_TRANSLATE_Y },
});
