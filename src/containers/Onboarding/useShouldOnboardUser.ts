/** Whether a new user answers some questions before the sign-in. Nobody is asked yet. */
export const useShouldOnboardUser = (): { loading: boolean; shouldOnboard: boolean } =>
  NOBODY_IS_DUE;

const NOBODY_IS_DUE = { loading: false, shouldOnboard: false };
