/*
 * Sends user actions to the marketing service as named events, all through one tracker that is
 * created when the module loads. Identity travels apart from events: `initIterableUser` awaits the
 * current tracking id and hands it to `setUser`, and `trackSignup` waits for that before it
 * reports. The two search events first pass through a fixed list of fields, while the saved boat
 * is sent as the caller gives it. The wrappers return what the tracker returns.
 */
import { marketing } from '@/platform/marketing';

import { getAppTrackingUserId } from './connection';
import { IterableEventsTracker } from './IterableEventsTracker';
import type { LinkCallback } from './IterableEventsTracker';
import { IterableEventName } from './names';
import type { SearchType } from './names';

/**
 * The type fixes no length and admits gaps, so a reader cannot count on two bounds being there.
 */
type Range = readonly (string | number | null | undefined)[];

/** A search as the marketing service learns of it. */
export interface SearchFields {
  /** The screen that searches, for example "SearchPage". */
  screen?: string;
  class?: readonly string[];
  make?: readonly string[];
  model?: readonly string[];
  type?: readonly string[];
  year?: Range;
  price?: Range;
  engine?: string;
  length?: Range;
  zipCode?: string;
  search_geo_location?: { lat?: number | string; lon?: number | string };
}

/**
 * Whether the service is initialized and who the user is go through this one instance; a second
 * tracker would not share its `isInitialized`.
 */
export const iterableEventsTracker = new IterableEventsTracker({ trackers: [marketing] });

/**
 * `satisfies` rejects a name that `SearchFields` lacks but does not report one left out here: a
 * new field must be added in both places, or it is not sent.
 */
const SEARCH_FIELDS = [
  'screen',
  'class',
  'make',
  'model',
  'type',
  'year',
  'price',
  'engine',
  'length',
  'zipCode',
  'search_geo_location',
] as const satisfies (keyof SearchFields)[];

/**
 * Other properties of the object are dropped. Fields that are not set stay as keys with
 * `undefined`: a search with just a make gives eleven keys, ten of them undefined.
 */
const searchFields = (search: SearchFields) =>
  Object.fromEntries(SEARCH_FIELDS.map((field) => [field, search[field]]));

export const getIsIterableInitialized = () => iterableEventsTracker.isInitialized;
export const initializeIterable = (onLink: LinkCallback, useWebToken?: boolean) =>
  iterableEventsTracker.initializeIterable(onLink, useWebToken);
export const setUser = (email?: string) => iterableEventsTracker.setUser(email);
export const updateUser = (fields: Record<string, unknown>) =>
  iterableEventsTracker.updateUser(fields);
export const disableDevice = () => iterableEventsTracker.disableDevice();

/** Names the user that the store holds. */
export const initIterableUser = async () => setUser(await getAppTrackingUserId());

export const trackLogin = (loginType: string) =>
  iterableEventsTracker.trackEvent(IterableEventName.LOGIN, { loginType });

export const trackSignup = async () => {
  // The user must be named before the event goes out; if naming fails, the sign-up is not tracked
  // and the caller gets the rejection.
  await initIterableUser();
  await iterableEventsTracker.trackEvent(IterableEventName.SIGNUP);
};

/**
 * `search_type` is not in the field list, so it has to be added by hand.
 */
export const trackSearchApply = (search: SearchFields & { search_type?: SearchType }) =>
  iterableEventsTracker.trackEvent(IterableEventName.SEARCH_APPLY, {
    search_type: search.search_type,
    ...searchFields(search),
  });

export const trackSearchSave = (search: SearchFields) =>
  iterableEventsTracker.trackEvent(IterableEventName.SEARCH_SAVE, searchFields(search));

export const trackLikeBoat = (boat: Record<string, unknown>) =>
  iterableEventsTracker.trackEvent(IterableEventName.SAVE_BOAT, boat);

export const trackFSBOPress = (screen: string) =>
  iterableEventsTracker.trackEvent(IterableEventName.FSBO_OPEN, { screen });

export const trackWebFSBOPress = (screen: string) =>
  iterableEventsTracker.trackEvent(IterableEventName.WEB_FSBO_OPEN, { screen });
