import { useEffect, useState } from 'react';

import { setOnboardingValues } from '@/shared/slices/app/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

import { getOnboardingStorage } from './onboardingStorage';

const ONBOARDING_SCREEN_FEATURE_FLAG = 'enableOnboardingScreen';

/** Brings the answers that the device holds into the store. */
const useFetchOnboarding = (): { loaded: boolean } => {
  const dispatch = useAppDispatch();
  const [loaded, setLoaded] = useState(false);

  useEffect(() => {
    void getOnboardingStorage().then((answers) => {
      if (answers) dispatch(setOnboardingValues(answers));
      setLoaded(true);
    });
  }, [dispatch]);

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
