/*
 * Settles the tracking permission and hands the outcome to adEvents, to the caller's setPermission
 * and to analytics. A status other than DENIED is taken as it stands, while DENIED leads to the
 * system prompt with log entries before and after it. Failed log entries are swallowed, but a
 * failing check, request or advertising call rejects and is left to the caller.
 */
import { trackingPermission } from '@/constants/permissions';
import { adEvents } from '@/platform/adEvents';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  ATT_OS_PROMPT_RESULT,
  ATT_OS_PROMPT_SHOWN,
  FIREBASE_EVENTS,
  generateAnalyticsTimestamp,
  logEvent,
  logModalAction,
  PORTAL,
  SITE_TYPE,
  type ModalAction,
} from '@/utils/analytics';

type Answer = Awaited<ReturnType<typeof trackingPermission.checkPermission>>;
/**
 * logAnswer sets type and label itself, so a caller may only describe where the prompt appeared.
 */
type Place = Omit<ModalAction, 'type' | 'label'>;

const { GRANTED, DENIED } = trackingPermission.RESULTS;

const applyToAdvertising = async (answer: Answer) => {
  // Any other status leaves the advertising flag as it was.
  if (answer === GRANTED || answer === DENIED) {
    await adEvents.setAdvertiserTracking(answer === GRANTED);
  }
};

const logPrompt = (name: string, details: Record<string, string>) =>
  logEvent(name, {
    portal: PORTAL.QUAYMART,
    site_type: SITE_TYPE.APP,
    ...details,
    timestamp: generateAnalyticsTimestamp(),
  }).catch(() => {});

const logAnswer = (type: string, place: Place) =>
  logModalAction({ type, label: ACTION_LABEL.ATT_NATIVE_CONSENT, ...place }).catch(() => {});

/** Resolves the tracking permission; prompts only if its current status is "denied". */
export const resolveAttPermissionOnColdStart = async (
  setPermission: (isGranted: boolean) => void,
  place: Place = {},
): Promise<Answer> => {
  const known = await trackingPermission.checkPermission();
  // With a denied status, advertiser tracking is switched off before the prompt opens, and a grant
  // switches it on afterwards.
  await applyToAdvertising(known);
  if (known !== DENIED) {
    // The callback gets false for every status but GRANTED, while the return value keeps the exact
    // one.
    setPermission(known === GRANTED);
    return known;
  }

  await logPrompt(FIREBASE_EVENTS.ATT_OS_PROMPT_SHOWN, {
    att_os_prompt_shown: ATT_OS_PROMPT_SHOWN.TRUE,
  });
  await logAnswer(ACTION_TYPE.MODAL_OPEN, place);

  const answer = await trackingPermission.requestPermission();
  const isGranted = answer === GRANTED;
  await applyToAdvertising(answer);
  setPermission(isGranted);

  await logAnswer(
    isGranted ? ACTION_TYPE.TRACKING_CONSENT_GRANTED : ACTION_TYPE.TRACKING_CONSENT_DENIED,
    place,
  );
  await logPrompt(FIREBASE_EVENTS.ATT_OS_PROMPT_RESULT, {
    att_os_prompt_result: isGranted ? ATT_OS_PROMPT_RESULT.YES : ATT_OS_PROMPT_RESULT.NO,
  });
  return answer;
};
