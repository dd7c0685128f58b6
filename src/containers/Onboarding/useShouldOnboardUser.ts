import { useEffect, useState } from 'react';

import { useAppSelector, useAppStore } from '@/store/hooks';
import { setOnboardingValues } from '@/store/slices/app/actions';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

import { getOnboardingStorage } from './onboardingStorage';

const ONBOARDING_SCREEN_FEATURE_FLAG = 'enableOnboardingScreen';

/** Brings the answers that the device holds into the store. */
const useFetchOnboarding = (): { loaded: boolean } => {
  const { dispatch, getState } = useAppStore();
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    void getOnboardingStorage().then((answers) => {
      // Do not overwrite an onboarding completed in this session: storage may not have it yet.
      if (answers && !getState().app.onboarding.isCompleted) dispatch(setOnboardingValues(answers));
      setLoaded(true);
    });
  }, [dispatch, getState]);

  return { loaded };
};

/** Whether a new user answers some questions before the sign-in. */
export const useShouldOnboardUser = (): { loading: boolean; shouldOnboard: boolean } => {
  const { loaded } = useFetchOnboarding();
  const { configLoaded, isParameterEnabled } = useRemoteConfigContext();
  const isCompleted = useAppSelector(({ app }) => app.onboarding.isCompleted);

  return {
    loading: !configLoaded || !loaded,
    shouldOnboard:
      configLoaded && isParameterEnabled(ONBOARDING_SCREEN_FEATURE_FLAG) && !isCompleted,
  };
};
