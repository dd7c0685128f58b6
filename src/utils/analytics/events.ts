/*
 * Sends analytics events and builds the parameter blocks that events share. `logEvent` is the
 * general way: it logs and reports a failure, then rethrows it. The functions for single events
 * call the platform directly; they return its promise, so a failure goes to the caller unreported,
 * except for navigation events, which drop theirs. The login state is read through the connection
 * at the moment of each call, unless the caller passes it.
 */
import {
  ACTION_LABEL,
  DEVICE_TYPE,
  FIREBASE_EVENTS,
  IS_LOGGED_IN,
  NAVIGATION_MENU,
  PORTAL,
  SITE_TYPE,
  type SCREEN_NAMES,
} from '@/constants/analytics';
import { PROVIDERS } from '@/constants/providers';
import { reportFailure } from '@/lib/reportFailure';
import { analytics, type EventParams } from '@/platform/analytics';

import { loggers } from '../logging';
import { getProvider } from './connection';

/**
 * Indexed by getMonth, which counts from 0; fixed names keep the stamp independent of the device's
 * language.
 */
const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ');

/** Local time without leading zeros: "2024 Mar 5 9:7:3". */
export function generateAnalyticsTimestamp() {
  // Read once, so that date and time belong to the same moment.
  const now = new Date();
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].join(':');
  return `${now.getFullYear()} ${MONTHS[now.getMonth()]} ${now.getDate()} ${time}`;
}

/**
 * Drops undefined only: empty text, 0 and null are still sent.
 */
const withoutAbsent = (params: EventParams): EventParams =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value !== undefined));

/** Who uses the app, and on what: part of many events. */
export const describeUser = (isLoggedIn = getProvider() !== PROVIDERS.GUEST) => ({
  qm_is_logged_in: isLoggedIn ? IS_LOGGED_IN.TRUE : IS_LOGGED_IN.FALSE,
  platform: 'android',
  device_type: DEVICE_TYPE.MOBILE,
});

/**
 * The union of the values of SCREEN_NAMES, not of its keys.
 */
type ScreenTitle = (typeof SCREEN_NAMES)[keyof typeof SCREEN_NAMES];

/** What every page view tells of its page. */
export const describePage = (location: string, title: string, detailedName?: string) => ({
  page_location: location,
  page_title: title,
  page_path: title,
  ...(detailedName !== undefined && { detailed_page_name: detailedName }),
  portal: PORTAL.QUAYMART,
  site_type: SITE_TYPE.APP,
  timestamp: generateAnalyticsTimestamp(),
});

/**
 * A field left undefined is not sent, apart from the label, which gets a default.
 */
export interface ModalAction {
  type?: string;
  label?: string;
  detailed_page_name?: string;
  site_section?: string;
  site_subsection?: string;
}

/**
 * The log line names the event, but the crash report's message does not: "Error logging event with
 * error: offline". A thrown value that is no Error is turned into text.
 */
function report(what: string, name: string, failure: unknown) {
  loggers.firebase.error(`Error ${what} "${name}"`, failure);
  const message = failure instanceof Error ? failure.message : String(failure);
  reportFailure(`Error ${what} with error: ${message}`, failure);
}

export async function logEvent(name: string, params?: EventParams) {
  try {
    // The await keeps a rejection inside this try; a bare returned promise would bypass the catch.
    await analytics.logEvent(name, params);
  } catch (failure) {
    report('logging event', name, failure);
    // Callers that wait can still react to the failure; `sendEvent` drops it, as it has been
    // reported by now.
    throw failure;
  }
}

/** Fire-and-forget `logEvent`: a failure is reported there and not rethrown. */
export const sendEvent = (name: string, params?: EventParams): void => {
  logEvent(name, params).catch(() => {});
};

/** A null value clears the property. Never rejects: a failure is only reported. */
export async function setUserProperty(name: string, value: string | null) {
  try {
    await analytics.setUserProperty(name, value);
    // Reached only once the platform has accepted the value.
    loggers.firebase.info(`User Property set: "${name}"`, value);
  } catch (failure) {
    report('setting user property', name, failure);
  }
}

export const setUserId = (id: string) => analytics.setUserId(id);

export const logScreenView = (name: ScreenTitle) =>
  analytics.logScreenView({ screen_name: name, screen_class: name });

export const logSignUp = (method: string) => analytics.logSignUp({ method });

export const logWebViewOpen = (name: string, url: string) =>
  analytics.logEvent(FIREBASE_EVENTS.WEBVIEW_OPEN, { webview_name: name, webview_url: url });

export function logInternalLink(params: EventParams) {
  loggers.firebase.info('Logging internal link', params);
  return analytics.logEvent(FIREBASE_EVENTS.INTERNAL_LINK, params);
}

export function logSiteSearch(params: EventParams) {
  loggers.firebase.info('Logging site search', params);
  // The stamp comes after the spread, so it replaces a timestamp that the caller passed.
  return analytics.logEvent(FIREBASE_EVENTS.SITE_SEARCH, {
    ...params,
    timestamp: generateAnalyticsTimestamp(),
  });
}

/**
 * The default label applies to undefined only, so an empty label is kept. The fields gathered in
 * `place` already bear the names that the event uses.
 */
export function logModalAction({ type, label = ACTION_LABEL.MODAL_OPEN, ...place }: ModalAction) {
  const params = withoutAbsent({ action_type: type, action_label: label, ...place });
  loggers.firebase.info('Logging modal action', params);
  return analytics.logEvent(FIREBASE_EVENTS.MODAL_ACTION, params);
}

/** Never waits and never fails. */
export function logNavigationEvent(
  item: string,
  location: string,
  menu: string = NAVIGATION_MENU.BOTTOM_MENU,
) {
  const params = { navigation_menu: menu, navigation_item: item, navigation_location: location };
  const event = FIREBASE_EVENTS.NAVIGATION_EVENT;
  // The second handler takes the rejection, so it does not surface as an unhandled one.
  analytics.logEvent(event, params).then(
    () => loggers.firebase.info(`Event Logged: "${event}"`, JSON.stringify(params)),
    () => {},
  );
}

/**
 * A missing id becomes empty text, so callers need no null check.
 */
export const getAppInstanceId = async () => (await analytics.getAppInstanceId()) || '';

/**
 * Partial makes each lookup possibly undefined for the type checker, so the need for a fallback
 * stays visible.
 */
const LOGIN_METHODS: Partial<Record<string, string>> = {
  [PROVIDERS.GOOGLE]: 'google',
  [PROVIDERS.APPLE]: 'apple',
  [PROVIDERS.GUEST]: 'guest',
};

/**
 * An absent provider, or one outside the table, counts as 'email'.
 */
export const getLoginMethodForAnalytics = (provider?: string) =>
  LOGIN_METHODS[provider ?? ''] ?? 'email';

/**
 * Only this one value loses its direction; any other goes out unchanged.
 */
export const getSortMethodForAnalytics = (sort: string) =>
  sort === 'recommended-desc' ? 'recommended' : sort;
