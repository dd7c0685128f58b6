import { useEffect } from 'react';

import { PROVIDERS } from '@/shared/constants/providers';
import { providerNameNormalizer } from '@/shared/utils/providerName';
import { useAppSelector } from '@/store/hooks';
import { setUserProperty, USER_PROPERTIES } from '@/utils/analytics';
import { initializeIterable, type LinkCallback } from '@/utils/marketing';
import { unauthorizedPrompt } from '@/utils/prompts';

import { handleAuthRevocation } from './appUtilities';

/** Tells the services who uses the app, and the user when the sign-in has expired. */
export const useAccountServices = (onLink: LinkCallback): void => {
  const { isLoggedIn, provider, promptAuthExpiration } = useAppSelector(({ auth }) => auth);

  useEffect(() => {
    void setUserProperty(USER_PROPERTIES.LOGIN_TYPE, providerNameNormalizer(provider));
  }, [provider]);

  useEffect(() => {
    const hasAccount = isLoggedIn && provider !== '' && provider !== PROVIDERS.GUEST;
    initializeIterable(onLink, hasAccount).catch(() => {});
  }, [onLink, isLoggedIn, provider]);

  useEffect(() => {
    if (promptAuthExpiration) unauthorizedPrompt({ logoutUser: handleAuthRevocation });
  }, [promptAuthExpiration]);
};
