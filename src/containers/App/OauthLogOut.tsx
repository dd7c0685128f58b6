import { useEffect } from 'react';

import { navigate, SCREENS } from '@/navigation';

/** Where the hosted sign-out page returns to. */
export const OauthLogOut = () => {
  useEffect(() => navigate(SCREENS.LANDING), []);
  return null;
};
