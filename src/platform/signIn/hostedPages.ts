import { links } from '@/platform/links';

import type { SignInConfig } from './types';

// How long the system may take to hand the app the link that ended a hosted page.
const LINK_DELAY = 1000;

const HTTP = /^http:\/\//;

/** The client puts https before the domain; a sandbox answers at a plain http address. */
export const hostOf = (domain: string) => domain.replace(/^https?:\/\//, '').replace(/\/$/, '');

export const reachable = (url: string, domain: string) =>
  HTTP.test(domain) ? url.replace(`https://${hostOf(domain)}/`, `http://${hostOf(domain)}/`) : url;

/** Opens a hosted page and answers the link it ended with, or null when the user left it. */
export const openHostedPage = async (
  { domain, urlOpener }: SignInConfig['oauth'],
  url: string,
  redirectUrl: string,
): Promise<string | null> => {
  let stopListening = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  const returned = new Promise<string>((resolve) => {
    stopListening = links.onLink((link) => {
      if (link.startsWith(redirectUrl)) resolve(link);
    });
  });
  try {
    await urlOpener(reachable(url, domain), redirectUrl);
    const left = new Promise<null>((resolve) => {
      timer = setTimeout(() => resolve(null), LINK_DELAY);
    });
    return await Promise.race([returned, left]);
  } finally {
    stopListening();
    clearTimeout(timer);
  }
};
