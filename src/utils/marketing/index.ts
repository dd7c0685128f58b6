export { connectMarketing, getAppTrackingUserId } from './connection';
export type { IterableEventPayload, LinkCallback } from './IterableEventsTracker';
export { IterableEventName, SEARCH_TYPE } from './names';
export * from './track';
