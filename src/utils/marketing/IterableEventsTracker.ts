/*
 * Decides when a marketing session begins and carries events to the given trackers, and also runs
 * the marketing service for the current user. App start and each return to the foreground ask for
 * a session, which waits for the stored record and for `setUser` to receive an e-mail.
 * `initializeIterable` and `setUser` share a count of departed users, by which a start overtaken
 * by a sign-out is recognised. Apart from initialisation, calls to the service are not waited for
 * and their failures go to the log.
 */
import { API_ROUTES } from '@/constants/apiRoutes';
import { fetchUserAcceptedTrackingPermissions } from '@/constants/permissions';
import { isSignInReturn } from '@/constants/providers';
import { appState as device } from '@/platform/appState';
import { crashReports } from '@/platform/crashReports';
import { deviceInfo } from '@/platform/deviceInfo';
import { links } from '@/platform/links';
import { marketing } from '@/platform/marketing';
import { randomUUID } from '@/platform/randomId';
import { setting } from '@/platform/settings';

import { loggers } from '../logging';

import { connection, getAppTrackingUserId } from './connection';
import { IterableEventName } from './names';
import type { MarketingEvent } from './names';
import { linkOfLastPush } from './pushes';
import { getLocalDateString, loadSessionRecord, saveSessionRecord } from './sessionRecord';

type AppStateName = ReturnType<typeof device.current> | 'unknown';
type EventFields = Record<string, unknown>;
/** `isAnswer`: the service was asked where one of its own links leads. */
export type LinkCallback = (link: { url: string; isAnswer?: boolean }) => void;

export interface IterableEventPayload extends EventFields {
  referrer: string | null;
  sessionId: string;
  appBuildNumber: string;
  appVersionString: string;
  /** Absent until it is known. */
  deviceId?: string;
  userId: string;
}

interface EventSink {
  trackEvent(name: string, payload: IterableEventPayload): Promise<unknown>;
}

/**
 * Handles the rejection of a call that nobody awaits, so it ends in the log instead of as an
 * unhandled rejection.
 */
const settled = (call: Promise<unknown>) => {
  call.catch((error: unknown) => loggers.iterable.error('Error calling the service', error));
};

const fetchWebToken = async (): Promise<string> => {
  const { http } = await connection();
  return (await http.get<{ token: string }>(API_ROUTES.ITERABLE_JWT)).data.token;
};

/** A token getter that returns `first` once and fetches a fresh token on every later call. */
const renewing = (first: string) => {
  let fresh: string | undefined = first;
  return async (): Promise<string> => {
    const token = fresh ?? (await fetchWebToken());
    fresh = undefined;
    return token;
  };
};

/** Keeps the marketing session, one for each local day, and sends every marketing event. */
export class IterableEventsTracker {
  sessionId: string | null = null;
  /**
   * Milliseconds since 1970. The initial 0 falls on a day that is not today, so a device without a
   * record gets a session.
   */
  lastTimeSessionStarted = 0;
  referrer: string | null = null;
  isInitialized = false;

  private readonly trackers: (EventSink | null)[];
  /**
   * `deviceId` is added only after the user has accepted tracking; events sent before that go
   * without it.
   */
  private readonly device: Pick<
    IterableEventPayload,
    'appBuildNumber' | 'appVersionString' | 'deviceId'
  > = { appBuildNumber: deviceInfo.buildNumber, appVersionString: deviceInfo.appVersion };
  private appState: AppStateName;
  private readonly restored: Promise<void>;
  /**
   * Must stand above `userNamed`: field initialisers run from top to bottom, and in the other
   * order this empty function would overwrite the resolver.
   */
  private nameUser = () => {};
  /** Before the start has named its user, an account holder would count as a guest. */
  private readonly userNamed = new Promise<void>((resolve) => {
    this.nameUser = resolve;
  });
  private starting: Promise<void> | undefined;
  /**
   * Goes up with each departure. A start notes the number before it waits, and a different number
   * afterwards means that its user has left.
   */
  private formerUsers = 0;
  private hasWebToken = false;

  constructor({ trackers, appState }: { trackers: (EventSink | null)[]; appState?: AppStateName }) {
    this.trackers = trackers;
    this.appState = appState ?? device.current();
    fetchUserAcceptedTrackingPermissions().then((accepted) => {
      if (accepted) this.device.deviceId = deviceInfo.getUniqueId();
    });

    // Must be assigned before the call below, because `startSession` reads it at once. Otherwise
    // the stored day would not be waited for and a second session could start on the same day.
    this.restored = loadSessionRecord().then((record) => void Object.assign(this, record));
    if (this.appState === 'active') this.trySendStartEvent();
    device.onChange((state) => this.trackSessionOnAppStateChange(state));

    links.onLink((url) => this.setReferrer(url));
    // The launch link may arrive after a newer link, so it counts only while there is no referrer.
    links.getLaunchLink().then(
      (url) => this.referrer ?? this.setReferrer(url),
      () => {},
    );
  }

  setReferrer(url: string | null): void {
    // A return from the sign-in leaves the earlier referrer in place, while null clears it.
    if (!url || !isSignInReturn(url)) this.referrer = url;
  }

  trackSessionOnAppStateChange(state: AppStateName): void {
    // Only a change into `active` counts, so the old state must be compared before it is replaced.
    if (this.appState !== 'active' && state === 'active') this.trySendStartEvent();
    this.appState = state;
  }

  /** Starts a session unless this day has one. */
  trySendStartEvent(): Promise<void> {
    // Triggers that come while a start is still waiting share its promise, so they cannot open two
    // sessions.
    this.starting ??= this.startSession().finally(() => {
      this.starting = undefined;
    });
    return this.starting;
  }

  private async startSession(): Promise<void> {
    await Promise.all([this.restored, this.userNamed]);
    const today = getLocalDateString(new Date());
    // The calendar day decides, not the time passed: after a session at 23:50, a return at 23:55
    // keeps it and one at 00:05 starts another.
    if (today === getLocalDateString(new Date(this.lastTimeSessionStarted))) return;

    // Events sent during the waits below must not carry the id of the past day; `trackEvent` makes
    // one up while this is null.
    this.sessionId = null;
    // With the service running and no e-mail in the store, the service is given the device's
    // placeholder address.
    if (this.isInitialized && !(await connection()).getAuth().user.email) {
      this.setUser(await getAppTrackingUserId());
    }
    this.sessionId = randomUUID();
    this.lastTimeSessionStarted = Date.now();
    // The new id is set before this call, since `trackEvent` reads it from the object.
    this.trackEvent(IterableEventName.START_SESSION);
    const { sessionId, lastTimeSessionStarted } = this;
    saveSessionRecord({ lastTimeSessionStarted, sessionId });
  }

  async trackEvent(name: MarketingEvent, fields: EventFields = {}): Promise<void> {
    const userId = await getAppTrackingUserId();
    // The default serves only the made-up session id, as in `deviceIdUnavailable:1700000000000`;
    // the payload itself then has no `deviceId`.
    const { deviceId = 'deviceIdUnavailable' } = this.device;
    // Later entries win: a caller's fields may replace the referrer or session id, but never
    // `userId`, which comes last.
    const payload: IterableEventPayload = {
      referrer: this.referrer,
      sessionId: this.sessionId ?? `${deviceId}:${Date.now()}`,
      ...this.device,
      ...fields,
      userId,
    };
    for (const tracker of this.trackers) if (tracker) settled(tracker.trackEvent(name, payload));
  }

  /** Starts the service once for each user, and anew with a web token when an account arrives. */
  async initializeIterable(onLink: LinkCallback, useWebToken = false): Promise<void> {
    // A service started without a web token may be started again with one, but not the other way
    // round.
    if (this.isInitialized && (this.hasWebToken || !useWebToken)) return;
    const { formerUsers } = this;
    // A failed token fetch rejects to the caller before any state has changed, so the call can be
    // repeated.
    const getToken = useWebToken ? renewing(await fetchWebToken()) : undefined;
    // The user left while the token was on its way, so it is not used for the next one.
    if (formerUsers !== this.formerUsers) return;
    this.hasWebToken = useWebToken;
    const isStarted = await marketing
      .initialise(setting('ITERABLE_API_KEY'), {
        allowedProtocols: ['https', 'quaymart'],
        autoPushRegistration: true,
        onLink: (url, source) => this.handleIterableURL(url, source, onLink),
        getToken,
      })
      .catch((error: unknown) => {
        crashReports.recordError(error, 'Iterable not Initialized').catch(() => {});
        return false;
      });
    // If the user signed out meanwhile, the service must be initialised again for the next one.
    if (formerUsers === this.formerUsers) this.isInitialized = isStarted;
  }

  /** Names the user by e-mail; without one the service is started anew for the next user. */
  setUser(email?: string): void {
    if (!email) {
      this.isInitialized = false;
      this.formerUsers += 1;
    }
    settled(marketing.setEmail(email || null));
    // Lets a waiting session start go on. Only the first call matters, as a promise resolves once.
    if (email) this.nameUser();
  }

  updateUser(fields: EventFields): void {
    settled(marketing.updateUser(fields));
  }

  /** No more pushes to this device for the current user. */
  disableDevice(): void {
    settled(marketing.disableDevice());
  }

  private async handleIterableURL(url: string, source: string, onLink: LinkCallback) {
    // For a push, the link worked out from the push itself comes first, and the given url is used
    // when there is none.
    onLink({
      url: (source === 'push' && (await linkOfLastPush())) || url,
      isAnswer: source === 'appLink',
    });
  }
}
