import { FIREBASE_EVENTS, USER_PROPERTIES } from '@/constants/analytics';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { analytics } from '@/platform/analytics';
import { keyValueStore } from '@/platform/keyValueStore';

import { logEvent, setUserProperty } from '../analytics';
import { loggers } from '../logging';
import type { UnknownRecord } from '../search/bodyParams';

import {
  extractUTMFromBranchParams,
  extractUTMFromURL,
  findAttribution,
  hasCampaign,
  hasData,
  mergeAttributionData,
  type AttributionData,
  type Finding,
} from './campaign';
import { resolveRedirectedUrl } from './redirectResolver';

const ACQUISITION_KEY = `${STORAGE_KEY_PREFIX}acquisition_attribution`;
const MAX_FIREBASE_USER_PROPERTY_VALUE_LENGTH = 36;
/** A link that opens the app arrives a moment before or after the app's return to the foreground. */
const LINK_GRACE_MS = 2000;

const log = loggers.firebase;

/** The campaign of this visit. */
let session: AttributionData | null = null;
/** The link that this visit follows. */
let visitLink: string | null = null;
let hasLeft = false;
let lastLinkProcessedAt = 0;

const report = (step: string, error: unknown): void => {
  const message = error instanceof Error ? error.message : String(error ?? 'Unknown error');
  log.error(`[Attribution] ${step}:`, message);
};

const formatAttributionString = ({ utmParams, eventParams }: AttributionData): string =>
  Object.entries({ ...utmParams, ...eventParams })
    .map(([name, value]) => `${name}=${value}`)
    .join(';');

/** Null for click identifiers alone: they name no campaign. */
const formatAttributionUserPropertyValue = ({ utmParams }: AttributionData): string | null => {
  const { utm_source: s, utm_medium: m, utm_campaign: c, utm_term: t, utm_content: ct } = utmParams;
  const pieces = Object.entries({ s, m, c, t, ct }).flatMap(([mark, value]) =>
    value ? `${mark}:${value}` : [],
  );
  return pieces.join('|').slice(0, MAX_FIREBASE_USER_PROPERTY_VALUE_LENGTH) || null;
};

/** The campaign that first brought the user to the app on this device. */
export const getAcquisitionAttribution = async (): Promise<AttributionData | null> => {
  try {
    const { utmParams, eventParams, timestamp } = JSON.parse(
      (await keyValueStore.getItem(ACQUISITION_KEY)) ?? '{}',
    );
    const stored = { utmParams: { ...utmParams }, eventParams: { ...eventParams }, timestamp };
    return hasData(stored) ? stored : null;
  } catch (error) {
    log.error('Error getting acquisition attribution:', error);
    return null;
  }
};

/** Stores the first campaign only; it is never overwritten. */
const setAcquisitionAttribution = async (attribution: AttributionData): Promise<void> => {
  if (await getAcquisitionAttribution()) {
    log.info('Acquisition attribution already exists, skipping update');
    return;
  }
  try {
    const stored = { ...attribution, timestamp: new Date().toISOString() };
    await keyValueStore.setItem(ACQUISITION_KEY, JSON.stringify(stored));
    log.info('Acquisition attribution set:', formatAttributionString(attribution));
  } catch (error) {
    report('setAcquisitionAttribution', error);
  }
};

/** Tells analytics what is known: of the device's first campaign, and of this visit's. */
export const syncAttributionWithFirebase = async (): Promise<void> => {
  try {
    const acquisition = await getAcquisitionAttribution();
    if (acquisition) {
      await setUserProperty(
        USER_PROPERTIES.ACQUISITION_ATTRIBUTION,
        formatAttributionUserPropertyValue(acquisition),
      );
    }
    await setUserProperty(
      USER_PROPERTIES.SESSION_ATTRIBUTION,
      session && formatAttributionUserPropertyValue(session),
    );
    await analytics.setDefaultEventParameters({ ...session?.utmParams, ...session?.eventParams });
  } catch (error) {
    report('syncAttributionWithFirebase', error);
  }
};

/** Called when the app comes back: a new visit, unless a link has just begun it. */
export const clearSessionAttribution = (): void => {
  if (Date.now() - lastLinkProcessedAt < LINK_GRACE_MS) return;
  session = null;
  log.info('Session attribution cleared');
};

/** Called when the app is left, so that opening the same link again counts as a new visit. */
export const endVisit = (): void => {
  hasLeft = true;
};

const addressOf = (link: string) => {
  const { protocol, host, pathname } = new URL(link);
  return { link_protocol: protocol.slice(0, -1), link_host: host, link_path: pathname };
};

const logAttribution = async ({ attribution, link, details }: Finding): Promise<void> => {
  const { utmParams, eventParams } = attribution;
  const params = {
    ...utmParams,
    ...eventParams,
    attribution_source: 'url',
    ...details,
    ...addressOf(link),
  };
  if (hasCampaign(attribution)) {
    await analytics.logCampaignDetails({
      source: utmParams.utm_source ?? '',
      medium: utmParams.utm_medium ?? '',
      campaign: utmParams.utm_campaign ?? '',
      term: utmParams.utm_term,
      content: utmParams.utm_content,
    });
  }
  await logEvent(
    FIREBASE_EVENTS.UTM_ATTRIBUTION,
    Object.fromEntries(Object.entries(params).filter(([, value]) => value)),
  );
};

const applyAttribution = async (finding: Finding): Promise<void> => {
  const { attribution } = finding;
  if (!hasData(attribution)) return;
  session = { ...attribution, timestamp: new Date().toISOString() };
  lastLinkProcessedAt = Date.now();
  log.info('Session attribution set:', formatAttributionString(attribution));
  await setAcquisitionAttribution(attribution);
  await syncAttributionWithFirebase();
  await logAttribution(finding).catch((error) =>
    log.error('Error logging UTM attribution event:', error),
  );
};

/** Asks where the link leads. An answer that comes after something newer is dropped. */
const followRedirect = async (finding: Finding): Promise<void> => {
  const target = await resolveRedirectedUrl(finding.link);
  if (finding.link !== visitLink || session) return;
  if (target === finding.link) return applyAttribution(finding);
  return applyAttribution({
    attribution: mergeAttributionData(finding.attribution, extractUTMFromURL(target)),
    link: target,
    details: {
      attribution_source: 'url_redirect_final',
      redirect_resolved: 'true',
      ...finding.details,
    },
  });
};

const handleAttributionFromURL = async (link: string): Promise<void> => {
  const finding = findAttribution(link);
  if (hasCampaign(finding.attribution)) await applyAttribution(finding);
  else followRedirect(finding).catch((error) => report('handleAttributionFromURL', error));
};

/** The link's own campaign parameters override those from the link service. */
const handleAttributionFromBranchParams = async (
  params: UnknownRecord,
  link: string,
): Promise<void> => {
  const known = extractUTMFromBranchParams(params);
  if (!hasData(known)) return;
  await applyAttribution({
    attribution: mergeAttributionData(known, extractUTMFromURL(link)),
    link,
    details: { attribution_source: 'branch_params' },
  });
};

/**
 * Finds out which campaign a link belongs to. One opening reaches the app up to three times and
 * counts once; what the link service adds in the end is reported beside it. Never fails.
 */
export const processAttribution = async (link: string, params?: UnknownRecord): Promise<void> => {
  lastLinkProcessedAt = Date.now();
  try {
    // Normalised, because the same link arrives from several sources in different spellings.
    const { href } = new URL(link);
    if (href !== visitLink || hasLeft) {
      visitLink = href;
      hasLeft = false;
      session = null;
      await syncAttributionWithFirebase();
      await handleAttributionFromURL(href);
    }
    if (params) await handleAttributionFromBranchParams(params, href);
  } catch (error) {
    report('handleAttributionFromURL', error);
  }
};
