import { LINK_TYPE } from '@/constants/platform';
import { isSignInReturn } from '@/constants/providers';
import { isInsideApp } from '@/navigation';
import type { ReferringParams } from '@/platform/linkAttribution';
import { marketing } from '@/platform/marketing';
import { store } from '@/store';
import { clearPendingDeepLink, setPendingDeepLink } from '@/store/slices/auth';
import { processAttribution } from '@/utils/attribution/AttributionManager';
import { loggers } from '@/utils/logging';

import {
  goHome,
  handleDeepLink,
  handleUniversalLink,
  isLoanLink,
  onlyOpensApp,
} from './destinations';
import { linkTypeFromUrl, parseLink, type LinkType } from './linkType';

/** The same link may be delivered twice; a repeat within this time is ignored. */
const REPEAT_MS = 1000;

/** If the session is found expired this soon after a link, the link is followed again at sign-in. */
const DOUBTFUL_MS = 60_000;

/** A screen waits this long at most until its link is attributed. */
const ATTRIBUTION_MS = 1000;

const log = loggers.linking;

const HANDLERS: Record<LinkType, (link: URL) => void> = {
  [LINK_TYPE.DEEP_LINK]: handleDeepLink,
  [LINK_TYPE.UNIVERSAL_LINK]: handleUniversalLink,
  // The service answers with the link's target, which then arrives as a link of its own.
  [LINK_TYPE.ITERABLE_LINK]: ({ href }) => {
    marketing
      .openTrackedLink(href)
      .catch((error) => log.error('Failed to open a tracked link', error));
  },
  // The link service reports the target.
  [LINK_TYPE.DYNAMIC_LINK]: ({ href }) => log.info('[DYNAMIC LINK]:', href),
  [LINK_TYPE.UNDEFINED]: ({ href }) => log.info('[UNDEFINED TYPE LINK]:', href),
};

let last = { href: '', time: 0 };
/** The last link that led to a screen. */
let lastTarget = last;
let attributed = Promise.resolve();

const follow = async (link: URL, type = linkTypeFromUrl(link)): Promise<void> => {
  const own = { href: link.href, time: Date.now() };
  last = own;
  if (isNavigableUrl(link, type)) {
    lastTarget = own;
    await attributed;
    // A newer link has come meanwhile.
    if (lastTarget !== own) return;
  }
  log.info(`[DeepLink Phase 4 - Dispatch] Dispatching to handler: ${type} | url: ${link.href}`);
  HANDLERS[type](link);
};

/** Whether the link leads to a screen. Screens are for those who are signed in, guests included. */
export const isNavigableUrl = (link: URL, type = linkTypeFromUrl(link)): boolean =>
  (type === LINK_TYPE.DEEP_LINK && !onlyOpensApp(link)) ||
  (type === LINK_TYPE.UNIVERSAL_LINK && !isLoanLink(link));

/**
 * Takes in every link that reaches the app. One that leads to a screen waits until there are
 * screens. Never fails.
 */
export const handleOpenUrl = async (
  {
    url,
    source = 'marketing service',
    isAnswer = false,
  }: { url: string; source?: string; isAnswer?: boolean },
  params?: ReferringParams,
): Promise<void> => {
  if (isSignInReturn(url)) {
    log.info('[DeepLink] Back from the sign-in pages:', url.split(/[?#]/)[0]);
    return;
  }
  try {
    const link = parseLink(url);
    const { href } = link;
    const type = linkTypeFromUrl(link);
    log.info(`[DeepLink Phase 1 - Entry] Source: ${source} | url: ${href}`);
    log.info(`[DeepLink Phase 2 - Classify] type: ${type} | url: ${href}`);
    if (isAnswer && type === LINK_TYPE.ITERABLE_LINK) {
      log.info(`[DeepLink Phase 2 - Classify] UNRESOLVED, ends here | url: ${href}`);
      return;
    }
    attributed = Promise.race([
      processAttribution(href, params),
      new Promise<void>((resolve) => setTimeout(resolve, ATTRIBUTION_MS)),
    ]);

    if (!isInsideApp() && isNavigableUrl(link, type)) {
      log.info(`[DeepLink Phase 5 - Deferred] Storing pending deep link | url: ${href}`);
      store.dispatch(setPendingDeepLink(href));
    } else if (href === last.href && Date.now() - last.time < REPEAT_MS) {
      log.info(`[DeepLink Phase 2 - Classify] DUPLICATE skipped | url: ${href}`);
    } else {
      await follow(link, type);
    }
  } catch (error) {
    log.error('Failed to handle open URL', error);
  }
};

/** Called when the session has expired: a link followed just before waits for the next sign-in. */
export const keepLinkForSignIn = (): void => {
  const { pendingDeepLinkUrl } = store.getState().auth;
  if (pendingDeepLinkUrl === null && Date.now() - lastTarget.time < DOUBTFUL_MS) {
    store.dispatch(setPendingDeepLink(lastTarget.href));
  }
};

/** The first navigation after a sign-in: to where the waiting link leads, else home. */
export const followPendingLink = async (): Promise<void> => {
  const { pendingDeepLinkUrl } = store.getState().auth;
  if (!pendingDeepLinkUrl) {
    goHome();
    return;
  }
  log.info(
    `[DeepLink Phase 5 - Deferred] Consuming pending deep link | url: ${pendingDeepLinkUrl}`,
  );
  store.dispatch(clearPendingDeepLink());
  try {
    await follow(parseLink(pendingDeepLinkUrl));
  } catch (error) {
    log.error('[DEFERRED NAV] Failed:', error);
    goHome();
  }
};
