import { useEffect } from 'react';

import { isSignInReturn } from '@/constants/providers';
import { isInsideApp } from '@/navigation';
import { analytics } from '@/platform/analytics';
import { clipboard } from '@/platform/clipboard';
import {
  linkAttribution,
  type OpenCallbacks,
  type ReferringParams,
} from '@/platform/linkAttribution';
import { links } from '@/platform/links';
import { store } from '@/store';
import { processAttribution } from '@/utils/attribution/AttributionManager';
import { loggers } from '@/utils/logging';

import { handleOpenUrl, isNavigableUrl } from './followLink';
import { isBranchLink, parseLink } from './linkType';

const log = loggers.linking;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Analytics wait for the link service to say where the user came from. */
const releaseFirebaseAnalyticsGate = () => {
  analytics
    .releaseGate()
    .catch((error) => log.error('Failed to release the analytics gate', error));
};

/** Clears the clipboard if it holds a link of the link service, which an ad's page leaves there. */
const takeLinkFromClipboard = async (): Promise<void> => {
  if (isInsideApp()) return;
  try {
    if (isBranchLink(parseLink(await clipboard.getText()))) await clipboard.setText('');
  } catch {
    // No link.
  }
};

/** Follows the link service's own links. Others arrive through `onLink` and are only attributed. */
const onOpenComplete: OpenCallbacks['onOpenComplete'] = ({ error, params }) => {
  releaseFirebaseAnalyticsGate();
  if (error || !params) return;
  const otherLink = params['+non_branch_link'];
  if (!params['+clicked_branch_link'] && otherLink) {
    if (isText(otherLink) && !isSignInReturn(otherLink)) void processAttribution(otherLink, params);
    return;
  }
  const target = params.$canonical_url ?? params.$android_url ?? params.$desktop_url;
  if (!isText(target)) return;
  void takeLinkFromClipboard();
  void handleOpenUrl({ url: target, source: 'Branch onOpenComplete' }, params);
};

const onOpenStart: OpenCallbacks['onOpenStart'] = ({ uri }) => {
  releaseFirebaseAnalyticsGate();
  if (uri) void takeLinkFromClipboard();
};

const leadsToScreen = (url: unknown): url is string => {
  try {
    return isText(url) && !isSignInReturn(url) && isNavigableUrl(parseLink(url));
  } catch {
    return false;
  }
};

/** The link that a fresh install was made for. */
const getInitialBranchLink = async (): Promise<string | undefined> => {
  const params: ReferringParams = (await linkAttribution.getLatestReferringParams()) ?? {};
  return [params['+url'], params.$canonical_url, params['+non_branch_link']].find(leadsToScreen);
};

const followLaunchLink = async (): Promise<void> => {
  const launchLink = await links.getLaunchLink();
  if (launchLink) void handleOpenUrl({ url: launchLink, source: 'Linking.getInitialURL' });

  const url = await getInitialBranchLink();
  const isTaken = isInsideApp() || store.getState().auth.pendingDeepLinkUrl !== null;
  if (url && !isTaken) void handleOpenUrl({ url, source: 'getInitialBranchLink' });
};

/** Takes in the links that open the app, and those that reach it while it runs. */
export const useLinks = (): void => {
  useEffect(() => {
    const unsubscribe = linkAttribution.subscribe({ onOpenStart, onOpenComplete });
    const stop = links.onLink((url) => handleOpenUrl({ url, source: 'Linking URL event' }));
    followLaunchLink().catch((error) => log.error('Cold-start deep link hydration failed', error));
    return () => {
      stop();
      unsubscribe();
    };
  }, []);
};
