/*
 * Holds the position within ONBOARDING_STEPS and moves it by one at a time; going on from the last
 * step marks the onboarding as completed and returns to the landing screen.
 */
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';

import { SCREENS } from '@/navigation/pages';
import { useAppStore } from '@/store/hooks';
import { setOnboardingValues, type OnboardingAnswers } from '@/store/slices/app';

import { setOnboardingStorage } from './onboardingStorage';
import { ONBOARDING_STEPS, type OnboardingStep } from './steps';

/** Leads through the questions and keeps each answer at once. */
export const useOnboarding = () => {
  const { popTo } = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const { dispatch, getState } = useAppStore();
  const [currentScreen, setCurrentScreen] = useState(0);
  // The assertion holds because nextScreen stops at the last index and previousScreen at 0.
  const step: OnboardingStep = ONBOARDING_STEPS[currentScreen]!;

  const handleUpdateOptions = (answers: Partial<OnboardingAnswers>) => {
    dispatch(setOnboardingValues(answers));
    // The state is read after the dispatch and saved whole, because each write replaces the stored
    // text: saving just the new answer would lose the earlier ones.
    void setOnboardingStorage(getState().app.onboarding);
  };

  const nextScreen = () => {
    if (currentScreen < ONBOARDING_STEPS.length - 1) {
      setCurrentScreen(currentScreen + 1);
    } else {
      handleUpdateOptions({ isCompleted: true });
      popTo(SCREENS.LANDING);
    }
  };
  const previousScreen = () => setCurrentScreen(Math.max(0, currentScreen - 1));

  return { step, currentScreen, handleUpdateOptions, nextScreen, previousScreen };
};
