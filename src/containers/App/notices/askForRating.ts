/*
 * Runs a short chain of alerts: a yes to the first leads to the store page, a no to a second alert
 * that offers a mail to support. Both alerts go through ask, which reports an answer before acting
 * on it. What came of the chain is kept through resetTracking, as a pause stamped with the current
 * time or as a lasting neverAsk.
 */
import { FALLBACK_URL, MODAL_MESSAGES, RATE_AND_FEEDBACK_LABELS } from '@/constants/ratingPrompt';
import { showAlert } from '@/platform/alerts';
import { links } from '@/platform/links';
import { storeRating } from '@/platform/storeRating';
import { resetTracking } from '@/store/slices/app';
import type { AppThunk } from '@/store/types';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { handleEmail } from '@/utils/supportMail';

const LABELS = RATE_AND_FEEDBACK_LABELS;

/**
 * Date.now() counts milliseconds while the pause is kept in seconds, so 1700000000500 is stored as
 * 1700000000.5.
 */
const pause = () => resetTracking({ neverAsk: false, pause: true, timePaused: Date.now() / 1000 });
const neverAskAgain = () => resetTracking({ neverAsk: true, pause: false, timePaused: 0 });

interface Question {
  type: string;
  title: string;
  message: string;
  yes: string;
  no: string;
  onYes: () => void;
  onNo: () => void;
}

const ask = ({ type, title, message, yes, no, onYes, onNo }: Question) => {
  // The report carries the fixed yes or no label and not the button's text, so answers to
  // differently worded questions stay comparable.
  const report = (label: string) =>
    sendEvent(FIREBASE_EVENTS.POPUP_RESPONSE, { type, response: label.toLowerCase() });
  const answers = [
    { text: no, label: LABELS.NO, follow: onNo },
    { text: yes, label: LABELS.YES, follow: onYes },
  ];
  const buttons = answers.map(({ text, label, follow }) => ({
    text,
    onPress: () => {
      report(label);
      follow();
    },
  }));
  showAlert(title, message, buttons, { cancelable: false });
};

/** Whether the store's page has opened; the web site stands in for it. */
const openStore = async (): Promise<boolean> => {
  try {
    await storeRating.openStorePage();
    return true;
  } catch {
    // Even when the web site opens, the result is false, which leaves the caller's pause in force.
    await links.open(FALLBACK_URL).catch(() => {});
    return false;
  }
};

const askForFeedback = (): AppThunk => (dispatch) =>
  ask({
    type: FIREBASE_EVENTS.POPUP_RESPONSE_FEEDBACK_REQUEST,
    title: LABELS.FEEDBACK_TITLE,
    message: MODAL_MESSAGES.GIVE_FEEDBACK,
    yes: LABELS.SUBMIT_FEEDBACK,
    no: LABELS.CANCEL,
    onYes: () => {
      void handleEmail(LABELS.QUAYMART_APP_FEEDBACK);
      dispatch(pause());
    },
    onNo: () => void dispatch(pause()),
  });

/** Leads whoever enjoys the app to the store, and whoever does not to a mail to support. */
export const askForRating = (): AppThunk => (dispatch) =>
  ask({
    type: FIREBASE_EVENTS.POPUP_RESPONSE_RATE_REQUEST,
    title: LABELS.RATE_OUR_APP,
    message: MODAL_MESSAGES.ENJOYING_APP,
    yes: LABELS.I_LOVE_IT,
    no: LABELS.NOT_REALLY,
    onYes: async () => {
      // The pause is set before the wait, so it holds if the store does not open; only an opened
      // store page replaces it with neverAsk.
      dispatch(pause());
      if (await openStore()) dispatch(neverAskAgain());
    },
    onNo: () => void dispatch(askForFeedback()),
  });
