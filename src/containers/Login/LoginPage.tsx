import { LandingPicture } from '@/containers/Landing/LandingPicture';

import { LoginControl } from './LoginControl';

/** Signing in with an e-mail address, over the landing page's picture. */
export const LoginPage = () => (
  <LandingPicture>
    <LoginControl />
  </LandingPicture>
);
