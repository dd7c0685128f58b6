/*
 * Sends a contact form as a lead and runs what follows once the lead is through. A submit passes
 * through tryToSend, which builds the body, sends it and records the progress under imtId in the
 * store's lead drafts. Only a result from there leads on to liking the boat, reporting the lead
 * and handing off to the questionnaire. The hand-off ends in finish, either directly or when the
 * questionnaire completes. Since progress is kept in the store and not in component state, a form
 * that is mounted later still sees it.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';

import { useNotificationPrompt } from '@/components/messages/useNotificationPrompt';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { useShouldShowQuestionnaire } from '@/containers/Questionnaire/useShouldShowQuestionnaire';
import { reportFailure } from '@/lib/reportFailure';
import { showToast, TOAST_MESSAGES, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { navigate, SCREENS } from '@/navigation';
import { adEvents } from '@/platform/adEvents';
import { useLikeBoatMutation } from '@/queries/boats';
import { useLeadWatch } from '@/queries/inbox';
import {
  getQuestionsFromResponse,
  questionnaireQueryOptions,
  type QuestionnaireQuestion,
} from '@/queries/questionnaire';
import { sendOrFind } from '@/queries/sendOrFind';
import { useAppSelector, useAppStore, useIsGuest } from '@/store/hooks';
import { promptGuestSignup } from '@/store/slices/app/actions';
import { contactDealer, type LeadAnswer } from '@/store/slices/contact';
import { leadProgress } from '@/store/slices/drafts';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  describeUser,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  sendEvent,
} from '@/utils/analytics';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';
import { showFailure, wasAccepted } from '@/utils/http';
import { branchEvents } from '@/utils/marketing/branchEvents';
import { PerformanceMetricsTracker } from '@/utils/PerformanceMetricsTracker';

import { buildContactBody } from './buildContactBody';
import type { ContactFormValues } from './formSchemes';

const TRACE = 'sendLead';
/** The ad service knows a lead as a purchase. */
const PURCHASED = 'fb_mobile_purchase';

interface ReportedLead {
  leadId: LeadAnswer['id'];
  listingId: string;
  /** The form's place on the page. */
  label: string;
  isGuest: boolean;
}

/**
 * Reports one lead to three services. None of the calls is awaited, so reporting does not hold up
 * the hand-off that comes after it.
 */
const reportLead = ({ leadId, listingId, label, isGuest }: ReportedLead) => {
  const lead = {
    action_type: ACTION_TYPE.CONTACT_FORM_SUBMIT,
    listing_id: listingId,
    action_label: label,
  };
  // The empty catch keeps a failed ad event from becoming an unhandled rejection; the two reports
  // below go out regardless.
  adEvents
    .logEvent(PURCHASED, {
      fb_content_id: listingId,
      fb_content_type: 'product',
      fb_currency: DEFAULT_CURRENCY,
    })
    .catch(() => {});
  // This event needs a string id: 42 goes out as '42' and a missing id as ''. The analytics event
  // below gets the id as it came, undefined included.
  branchEvents.trackPurchaseEvent({ ...lead, lead_id: String(leadId ?? '') });
  sendEvent(FIREBASE_EVENTS.CONTACT_FORM_SUBMITTED, {
    ...lead,
    lead_id: leadId,
    detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
    ...describeUser(!isGuest),
  });
};

/** Gets the questions to ask after a lead; none if they cannot be fetched. */
const useQuestions = () => {
  const queryClient = useQueryClient();
  const { checkShouldShow } = useShouldShowQuestionnaire();

  // Rejections from the fetch and from the check both end in an empty list, so handOff treats a
  // failure just like having nothing to ask. The check has to be awaited inside the try for its
  // rejection to be caught here.
  return async (email: string): Promise<QuestionnaireQuestion[]> => {
    try {
      const answer = await queryClient.fetchQuery(questionnaireQueryOptions.detail(email));
      return (await checkShouldShow(answer)) ? getQuestionsFromResponse(answer) : [];
    } catch {
      return [];
    }
  };
};

interface Options {
  imtId: string;
  oemDetails?: BoatDetailsApiRecord['oemDetails'];
  /** This boat is liked automatically if the sender has an account. */
  boat?: NormalizedBoatDetails;
  /**
   * Sent as action_label with the lead reports. The event in saveBoat has a fixed label of its
   * own.
   */
  label?: string;
  onContactSubmission?: () => void;
}

/**
 * Sends a form's values to the seller. Only a refused lead is a failure; what follows is not. The
 * form may have gone by then.
 */
export const useLeadSubmission = ({
  imtId,
  oemDetails,
  boat,
  label = ACTION_LABEL.CONTACT_FORM_MODAL,
  onContactSubmission,
}: Options) => {
  // The store itself is needed, not only dispatch: after an await, tryToSend must read the
  // progress of that moment, while the progress selected below is still that of the render in
  // which the submit began.
  const { dispatch, getState } = useAppStore();
  const navigation = useNavigation();
  const isGuest = useIsGuest();
  const like = useLikeBoatMutation(boat?.id, { isAskedFor: false });
  const { isPostLeadEnabled } = useShouldShowQuestionnaire();
  const getQuestions = useQuestions();
  const watchForLead = useLeadWatch();
  const promptForNotifications = useNotificationPrompt('contact_form');
  // Undefined as long as the store has no draft for this boat.
  const progress = useAppSelector(({ drafts }) => drafts.leads[imtId]?.progress);

  // Does nothing for a guest or without a boat, so the saved event is sent only together with a
  // like.
  const saveBoat = (listingId: string) => {
    if (isGuest || !boat) return;
    sendEvent(FIREBASE_EVENTS.BOAT_SAVED, {
      action_type: ACTION_TYPE.CONTACT_FORM_SUBMIT,
      listing_id: listingId,
      action_label: ACTION_LABEL.LEAD_SUBMIT,
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
    });
    like.mutate(boat);
  };

  // Closes the flow, with or without a questionnaire. The caller's callback comes first and runs
  // even if the post-lead steps are disabled; after it a guest is asked to sign up and a user with
  // an account is asked about notifications.
  const finish = () => {
    onContactSubmission?.();
    if (!isPostLeadEnabled) return;
    if (isGuest) dispatch(promptGuestSignup(true));
    else void promptForNotifications();
  };

  // Ends in exactly one of two ways: finish is called now, or it travels along as onComplete of
  // the questionnaire. Calling it in both cases would run the caller's callback twice.
  const handOff = async (leadId: LeadAnswer['id'], email: string) => {
    // The answers are saved under the lead's id, so there is no questionnaire without one.
    const questions = isPostLeadEnabled && leadId ? await getQuestions(email) : [];
    // Skip the questionnaire if the user has left this screen meanwhile.
    if (questions.length === 0 || !navigation.isFocused()) finish();
    else navigate(SCREENS.QUESTIONNAIRE, { questions, leadId, email, imtId, onComplete: finish });
  };

  // Takes email, comments and listing id from the built body and not from the form's values, so
  // that the watch and the reports use what is really sent.
  const send = async (values: ContactFormValues) => {
    const lead = await buildContactBody(imtId, values, oemDetails);
    const { email, comments } = lead.customer;
    const listingId = String(lead.imtId);
    // The watch is set up before the lead goes out, and hasArrived gives sendOrFind a second way
    // to an answer. A lead found like that yields an empty object, so leadId is undefined and
    // handOff goes straight to finish.
    const hasArrived = watchForLead(listingId, comments);
    const { leadId } = await sendOrFind<{ leadId?: LeadAnswer['id'] }>(
      () => dispatch(contactDealer(lead)),
      async () => (await hasArrived()) && {},
    );
    return { leadId, listingId, email };
  };

  /** Does not wait for the questionnaire, which an expiring session would take away. */
  const tellAsSent = () => {
    dispatch(leadProgress(imtId, 'sent'));
    showToast({ type: ToastTypes.GENERIC_SUCCESS, text1: TOAST_MESSAGES.DEALER.SUCCESS });
  };

  // Resolves to the sent lead, or to undefined if nothing more should follow; a failed send does
  // not reject. Progress is set to 'sending' before the first await, so the form can show it at
  // once.
  const tryToSend = async (values: ContactFormValues) => {
    const traces = PerformanceMetricsTracker.getInstance();
    traces.startTrace(TRACE).catch(() => {});
    dispatch(leadProgress(imtId, 'sending'));
    try {
      const sent = await send(values);
      tellAsSent();
      return sent;
    } catch (error) {
      // The seller has the lead although the call failed, so this must not be shown as an error.
      // Returning undefined still skips the like, the reports and the questionnaire.
      if (wasAccepted(error)) {
        // The session has ended meanwhile. An expiry keeps the draft; after a sign-out nobody is told.
        if (getState().drafts.leads[imtId]?.progress === 'sending') tellAsSent();
        return undefined;
      }
      dispatch(leadProgress(imtId));
      reportFailure(`Error sending lead${error}`, error);
      showFailure(error, TOAST_MESSAGES.DEALER.ERROR);
      return undefined;
    } finally {
      // Runs on every way out of the try, including the returns above, so that a started trace is
      // also stopped.
      traces.stopTrace(TRACE).catch(() => {});
    }
  };

  // The order matters: the boat is saved and the lead reported before the hand-off, which may
  // navigate away from the form.
  const onSubmitContact = useOneAtATime(async (values: ContactFormValues) => {
    const sent = await tryToSend(values);
    if (!sent) return;
    const { leadId, listingId, email } = sent;
    saveBoat(listingId);
    reportLead({ leadId, listingId, label, isGuest });
    // Not awaited, so the submit settles without waiting for the questions to be fetched.
    void handOff(leadId, email);
  });

  return { progress, onSubmitContact };
};
