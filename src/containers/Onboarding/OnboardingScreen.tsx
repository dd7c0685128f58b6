/*
 * Joins the two halves of the onboarding: useOnboarding knows the current step and how to change
 * it, and useStepTransition animates the change. Skipping, answering, the back action of the
 * header and the back key all run through move, which fades the old step out before the step
 * number changes. The header lies outside the animated view, so only the question itself slides.
 */
import { ImageBackground, ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Text } from '@/components/texts/Text';
import { useBackKey } from '@/platform/backKey';
import { AboveKeyboard } from '@/platform/keyboard';
import { legacyColors, typography } from '@/theme';

import { OnboardingHeader } from './OnboardingHeader';
import { OnboardingOptions } from './OnboardingOptions';
import { ONBOARDING_STEPS, type OnboardingStep } from './steps';
import { useOnboarding } from './useOnboarding';
import { useStepTransition } from './useStepTransition';

const WelcomeMessageDescription = () => (
  <View testID="welcome_message_container" style={styles.welcome}>
    <Text style={styles.welcomeTitle}>Welcome!</Text>
    <Text style={styles.text}>
      Please select your boating preferences for a personalized experience.
    </Text>
  </View>
);

/**
 * The welcome message is part of the animated content, so it slides away together with the first
 * question.
 */
const OnboardingDescription = ({ step, isFirst }: { step: OnboardingStep; isFirst: boolean }) => (
  <View testID="onboarding_description_container" style={styles.description}>
    {isFirst && <WelcomeMessageDescription />}
    <Text style={styles.section}>{step.section.toUpperCase()}</Text>
    <Text style={styles.title}>{step.title}</Text>
    <Text style={styles.text}>{step.subtitle}</Text>
  </View>
);

/** Asks a new user some questions, one after the other. */
export const OnboardingScreen = () => {
  const { step, currentScreen, handleUpdateOptions, nextScreen, previousScreen } = useOnboarding();
  const { style, move } = useStepTransition();
  // The callback runs only when the fade-out has ended, some 400 ms after the press. It is the
  // nextScreen of the render in which the press came, so it counts from the step that was visible
  // then.
  const goOn = () => move(1, nextScreen);
  const goBack = () => move(-1, previousScreen);
  // The condition is false on the first step, where the header hides its back button too and
  // previousScreen would stay at 0 anyway.
  useBackKey(() => {
    goBack();
    return true;
  }, currentScreen > 0);

  // The scroll view lets handled taps through, so with the keyboard open the first tap on "Submit"
  // or an option reaches the button instead of only closing the keyboard.
  return (
    <SafeAreaView testID="onboarding_container" style={styles.page}>
      <OnboardingHeader
        currentScreen={currentScreen}
        totalSections={ONBOARDING_STEPS.length}
        onNext={goOn}
        onPrevious={goBack}
      />
      <ImageBackground
        source={require('./onboarding-bg.png')}
        resizeMode="cover"
        style={styles.background}
        imageStyle={styles.picture}
      >
        <AboveKeyboard style={styles.background}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Animated.View testID="onboarding_animation" style={style}>
              <OnboardingDescription step={step} isFirst={currentScreen === 0} />
              <OnboardingOptions
                step={step}
                handleUpdateOptions={handleUpdateOptions}
                onButtonPress={goOn}
              />
            </Animated.View>
          </ScrollView>
        </AboveKeyboard>
      </ImageBackground>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  background: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  content: { paddingHorizontal: 20, paddingVertical: 37 },
  welcome: { gap: 8, marginBottom: 32 },
  welcomeTitle: { fontSize: 28, fontWeight: '700', lineHeight: 34, textAlign: 'center' },
  description: { gap: 12, marginBottom: 32 },
  section: {
    color: legacyColors.color.secondary,
    fontSize: 14,
    fontWeight: '600',
    letterSpacing: 1,
    textAlign: 'center',
  },
  title: { ...typography.pageTitle, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center' },
});
