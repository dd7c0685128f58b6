/*
 * Decides whether to ask for notifications, and remembers the answers in one stored record.
 * `maybeShowNotificationPrompt` checks the permission, the limits and the cool-down, then counts
 * the prompt and schedules the modal. The `handle...` functions record how the user left it, which
 * feeds the next decision. Each update loads the whole record and writes it back, so overlapping
 * calls could overwrite one another.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';

import { defaultParameterKeys } from './remoteConfig/featureFlags';

/** What led to the prompt. */
export type PromptAction = 'boat_save' | 'contact_form' | 'search_save';

/** Kept across sign-outs: the notification permission belongs to the device, not the account. */
type NotificationPromptState = {
  /** In milliseconds, as all times here. */
  lastPrompt: number;
  /**
   * Three refusals end the prompting.
   */
  noThanksCount: number;
  /** The prompt must never be shown again. */
  dismissed: boolean;
  /**
   * Two of these end the prompting; a single one, without a refusal, lifts the cool-down.
   */
  accidentalDismissCount: number;
  /**
   * Raised when a prompt is scheduled, not when it is answered, so ignored prompts count towards
   * the limit of three as well.
   */
  totalPromptCount: number;
  lastAccidentalDismissAction: PromptAction | null;
};

const STORAGE_KEY = 'notificationPromptState';

const NEVER_PROMPTED: NotificationPromptState = {
  lastPrompt: 0,
  noThanksCount: 0,
  dismissed: false,
  accidentalDismissCount: 0,
  totalPromptCount: 0,
  lastAccidentalDismissAction: null,
};

/**
 * A missing record, broken JSON and a failing read all count as never prompted. Spreading over the
 * defaults also fills in fields that a stored record lacks.
 */
const loadState = async (): Promise<NotificationPromptState> => {
  try {
    const text = await keyValueStore.getItem(STORAGE_KEY);
    return { ...NEVER_PROMPTED, ...JSON.parse(text ?? '{}') };
  } catch {
    return NEVER_PROMPTED;
  }
};

const saveState = (state: NotificationPromptState) =>
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify(state));

/**
 * Also used by `saveAnswer` on the raised counts, to fix the result in `dismissed`.
 */
const isUsedUp = (state: NotificationPromptState): boolean =>
  state.dismissed ||
  state.noThanksCount >= 3 ||
  state.totalPromptCount >= 3 ||
  state.accidentalDismissCount >= 2;

const DAY_MS = 86_400_000;
const DEFAULT_COOLDOWN_DAYS = 30;

/**
 * A `lastPrompt` of 0 lies decades back, so a first prompt is not held up by a usual cool-down.
 */
const isCoolingDown = (state: NotificationPromptState, cooldownDays: number): boolean => {
  // Whoever only ever dismissed it by accident has not answered yet.
  if (state.accidentalDismissCount > 0 && state.noThanksCount === 0) return false;
  // NaN fails this comparison too, so "soon", "" and "0" all give 30 days, while "1.5" is kept as
  // one and a half.
  const days = cooldownDays > 0 ? cooldownDays : DEFAULT_COOLDOWN_DAYS;
  return Date.now() - state.lastPrompt < days * DAY_MS;
};

const SHOW_DELAY_MS = 1500;

/** Schedules the prompt when it is due, and tells whether it was. */
export const maybeShowNotificationPrompt = async ({
  getParameter,
  showModal,
}: {
  getParameter: (key: string) => string;
  showModal: () => void;
}): Promise<boolean> => {
  if ((await notifications.getPermission()) === 'granted') return false;
  const state = await loadState();
  const cooldown = Number(getParameter(defaultParameterKeys.NOTIFICATION_PROMPT_COOLDOWN_DAYS));
  if (isUsedUp(state) || isCoolingDown(state, cooldown)) return false;
  // Saved before the modal is scheduled: if the write fails, the call rejects and nothing is shown
  // uncounted.
  await saveState({
    ...state,
    lastPrompt: Date.now(),
    totalPromptCount: state.totalPromptCount + 1,
  });
  // The caller gets its `true` before the modal is visible.
  setTimeout(showModal, SHOW_DELAY_MS);
  return true;
};

/**
 * The record is loaded after the settings call has finished, and a failure to open them leaves
 * `dismissed` as it was.
 */
export const handleGoToSettings = async (): Promise<void> => {
  await notifications.openSettings();
  await saveState({ ...(await loadState()), dismissed: true });
};

/**
 * Expects counts that already include the new answer: two earlier refusals plus this one make
 * three, so `dismissed` is stored as true. `lastPrompt` moves to the moment of the answer, from
 * which the cool-down then runs.
 */
const saveAnswer = (state: NotificationPromptState) =>
  saveState({ ...state, lastPrompt: Date.now(), dismissed: isUsedUp(state) });

export const handleNoThanks = async (): Promise<void> => {
  const state = await loadState();
  await saveAnswer({ ...state, noThanksCount: state.noThanksCount + 1 });
};

export const handleAccidentalDismiss = async (action: PromptAction): Promise<void> => {
  const state = await loadState();
  await saveAnswer({
    ...state,
    accidentalDismissCount: state.accidentalDismissCount + 1,
    lastAccidentalDismissAction: action,
  });
};
