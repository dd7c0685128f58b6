import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';

import { useShouldOnboardUser } from '@/containers/Onboarding/useShouldOnboardUser';
import { SCREENS } from '@/navigation/routes';
import { useAppSelector } from '@/store/hooks';

import { BackgroundWrapper } from './BackgroundWrapper';
import { Wrapper } from './Wrapper';

export const LandingPage = () => {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { loading, shouldOnboard } = useShouldOnboardUser();
  const isTrackingSettled = useAppSelector(({ app }) => app.permissions.tracking.initialized);
  const mustOnboard = !loading && shouldOnboard;

  useEffect(() => {
    if (mustOnboard) navigate(SCREENS.ONBOARDING);
  }, [mustOnboard, navigate]);

  return (
    <BackgroundWrapper testID="landing_container">
      {!loading && !shouldOnboard && isTrackingSettled && <Wrapper />}
    </BackgroundWrapper>
  );
};
