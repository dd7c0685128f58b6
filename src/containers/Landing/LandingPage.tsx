import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { useShouldOnboardUser } from '@/containers/Onboarding/useShouldOnboardUser';
import { SCREENS } from '@/navigation/pages';
import { useAppSelector } from '@/store/hooks';

import { BackgroundWrapper } from './BackgroundWrapper';
import { Wrapper } from './LandingWrapper';

/** Nobody signs in before the question of tracking is settled. */
const WaysIn = () =>
  useAppSelector(({ app }) => app.permissions.tracking.initialized) && <Wrapper />;

export const LandingPage = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { loading, shouldOnboard } = useShouldOnboardUser();
  const mustOnboard = !loading && shouldOnboard;

  useEffect(() => {
    if (mustOnboard) navigate(SCREENS.ONBOARDING);
  }, [mustOnboard, navigate]);

  return (
    <BackgroundWrapper testID="landing_container">
      {!loading && !shouldOnboard && <WaysIn />}
    </BackgroundWrapper>
  );
};
