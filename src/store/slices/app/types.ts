import type { UnknownRecord } from '@/utils/search/bodyParams';

import type { Status } from '../slice';

export type Dimensions = { width: number; height: number };

/** Numbers once the position is known. */
export type Coordinates = { lat: number | ''; long: number | '' };

export type LocationPermissionState = Coordinates & {
  available: boolean;
  enabled: boolean;
  neverAskAgain: boolean;
  /** The permission has been settled once. */
  initialized: boolean;
};

export type PermissionState = { enabled: boolean; initialized: boolean };

export type TrackingCounter = 'viewBoat' | 'viewPhoto' | 'userSession';

/** What decides when the rating and feedback prompt may appear. */
export type TrackingCounters = Record<TrackingCounter, number> & {
  /** Seconds since 1970, 0 while not paused. */
  timePaused: number;
  isPaused: boolean;
  neverAskAgain: boolean;
  hasShownModal: boolean;
  feedbackModalEnabled: boolean;
};

/** The financing service's yearly rate in percent. */
export type CorvexRate = { rate: number | null; lastUpdated: Date | null };
export type CorvexRateData = CorvexRate & { error: unknown };

export type PendingSavedSearch = {
  name: string;
  type: 'boats';
  search: UnknownRecord;
  bodyParams?: UnknownRecord;
};

/** What a guest started before signing in. */
export type PendingUserActions = {
  likeBoat: { id: number | string } | null;
  saveSearch: PendingSavedSearch | null;
};

export type PendingUserAction = {
  [Type in keyof PendingUserActions]: {
    type: Type;
    payload: PendingUserActions[Type];
  };
}[keyof PendingUserActions];

export type OnboardingAnswers = {
  boatOwnership: string;
  boatingRegion: string;
  purchaseTimeframe: string;
  boatFinancing: string;
  isCompleted: boolean;
};

export type AppSliceState = Status & {
  dimensions: Dimensions;
  permissions: {
    location: LocationPermissionState;
    tracking: PermissionState;
    notifications: PermissionState;
  };
  global: { tracking: TrackingCounters };
  corvexData: CorvexRateData;
  keyboardShowing: boolean;
  /** The login panel has played its entrance. */
  hasAnimated: boolean;
  promptSignUp: boolean;
  userPendingActions: PendingUserActions;
  onboarding: OnboardingAnswers;
  likedBoatsSort: string;
};
