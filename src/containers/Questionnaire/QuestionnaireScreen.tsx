/*
 * Shows a short form after a message to a seller, saves the answers and then makes way for
 * whatever comes next. The questions arrive as route parameters and are drawn by type, with the
 * answers held by react-hook-form under names made from their positions. Done saves them and
 * reports the given ones to analytics, while Skip, the X and the back key report that the form was
 * abandoned. All these ways end in the same close step, which goes back and then calls the
 * caller's callback, so a failed save does not hold up the buyer.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused, useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { useForm, type Control } from 'react-hook-form';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { z } from 'zod';

import { Button } from '@/components/buttons/Button';
import { icons } from '@/components/icons';
import {
  ControlledBooleanQuestion,
  ControlledFreeTextQuestion,
  ControlledSingleChoiceQuestion,
} from '@/components/questions/questions';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/lib/reportFailure';
import { showToast, ToastTypes } from '@/lib/toast';
import { useOnce } from '@/lib/useOnce';
import { useBackKey } from '@/platform/backKey';
import { AboveKeyboard } from '@/platform/keyboard';
import { useSaveQuestionnaireAnswers, type QuestionnaireQuestion } from '@/queries/questionnaire';
import { legacyColors } from '@/theme';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { showFailure } from '@/utils/http';

import { questionnaireStorageService } from './useShouldShowQuestionnaire';

const TEXTS = {
  CLOSE_BUTTON: '✕',
  TITLE: 'Request Sent',
  SUBTITLE: 'Answer a few questions to help the seller assist you better.',
  DONE_BUTTON: 'Done',
  SKIP_BUTTON: 'Skip',
};

const TOASTS = {
  SUCCESS: {
    type: ToastTypes.GENERIC_SUCCESS,
    text1: 'Thank you!',
    text2: 'Your answers have been submitted',
  },
  MISSING_INFO: {
    type: ToastTypes.GENERIC_ERROR,
    text1: 'Unable to submit questionnaire',
    text2: 'Missing required information',
  },
};

/**
 * These texts are sent to analytics as action_label. `as const` keeps them literal, so that close
 * accepts no other label.
 */
const ABANDONMENT_ACTION_LABEL = { SKIP: 'Skip', X_CLOSE: 'X - close' } as const;
type AbandonmentLabel = (typeof ABANDONMENT_ACTION_LABEL)[keyof typeof ABANDONMENT_ACTION_LABEL];

/** The answers that analytics asks for, by the keys of their questions. */
const REPORTED_ANSWERS = {
  timeframe: 'when-do-you-plan-to-buy',
  own_a_boat: 'do-you-currently-own-a-boat',
  where_do_you_boat: 'where-do-you-boat',
};

/**
 * Partial, because a question may have a type that is not listed here; the lookup then gives
 * undefined and the question is not drawn.
 */
const CONTROLS: Partial<Record<string, typeof ControlledBooleanQuestion>> = {
  boolean: ControlledBooleanQuestion,
  'single-choice': ControlledSingleChoiceQuestion,
  'free-text': ControlledFreeTextQuestion,
};

/**
 * Keyed by field name, such as question_0, not by the key of the question. A field that was never
 * touched may be undefined.
 */
type Answers = Record<string, string | undefined>;

/**
 * Drawing and submitting must build the name from the same index, or answers would land on the
 * wrong questions. Two questions with the same key still get separate fields.
 */
const fieldName = (index: number) => `question_${index}`;

/**
 * One answer that is more than blanks makes the form valid: 'Now' beside an empty text passes,
 * while two spaces alone fail.
 */
const answersSchema = z
  .record(z.string(), z.string().optional())
  .refine((answers) => Object.values(answers).some((answer) => answer?.trim()), {
    message: 'At least one question must be answered',
  });

/**
 * The optional values decide what can be done: saving needs leadId and email, and the analytics
 * events need leadId and imtId.
 */
interface Params {
  questions: QuestionnaireQuestion[];
  leadId?: number | string;
  /** The address that the lead was sent with. */
  email?: string;
  imtId?: number | string;
  /** Runs once the screen has gone. */
  onComplete?: () => void;
}

/**
 * The index counts undrawn questions too: if the second of three has an unknown type, the third is
 * still question_2, which is where submit looks for it.
 */
const renderQuestion = (
  question: QuestionnaireQuestion,
  index: number,
  control: Control<Answers>,
) => {
  const Question = CONTROLS[question.type];
  const name = fieldName(index);
  return Question && <Question key={name} name={name} control={control} question={question} />;
};

/** A few questions to the buyer whose message has just gone out. */
export const QuestionnaireScreen = () => {
  const { questions, leadId, email, imtId, onComplete } =
    useRoute<RouteProp<{ questionnaire: Params }>>().params;
  const navigation = useNavigation();
  // Closing and sending each have a guard of their own, because submit itself ends by calling
  // close.
  const once = useOnce();
  const sendOnce = useOnce();
  const { mutateAsync: saveAnswers, isPending } = useSaveQuestionnaireAnswers();
  // Validating on each change keeps isValid current, so that the Done button follows the typing.
  const { control, formState, handleSubmit } = useForm<Answers>({
    mode: 'onChange',
    resolver: zodResolver(answersSchema),
  });

  // Sends nothing unless both ids are there, so no event goes out that cannot be tied to a lead
  // and a listing.
  const report = (event: string, params?: object) => {
    if (leadId && imtId) sendEvent(event, { lead_id: leadId, imt_id: imtId, ...params });
  };

  // The order matters: the event is reported first, then the screen goes back, and only then does
  // the caller's callback run, so that it may navigate itself. Without a label, as after
  // submitting, nothing is reported as abandoned.
  const close = (label?: AbandonmentLabel) =>
    once(() => {
      if (label) report(FIREBASE_EVENTS.POST_LEAD_FORM_ABANDONED, { action_label: label });
      navigation.goBack();
      onComplete?.();
    });
  const closeByX = () => close(ABANDONMENT_ACTION_LABEL.X_CLOSE);

  // Marks the questionnaire as shown when it opens, not when it is answered, so that skipping it
  // starts the pause too. Storing the date is not awaited.
  useEffect(() => {
    void questionnaireStorageService.markAsShown();
    if (leadId && imtId) {
      sendEvent(FIREBASE_EVENTS.POST_LEAD_FORM_DISPLAYED, { lead_id: leadId, imt_id: imtId });
    }
  }, [leadId, imtId]);
  // The back key counts as the X. True is React Native's sign that the press is handled; close
  // already goes back by itself. The second argument limits this to the time when the screen has
  // focus.
  useBackKey(() => {
    closeByX();
    return true;
  }, useIsFocused());

  // Without a leadId or an email there is nothing to save the answers under, so this is reported,
  // the user is told, and the screen closes all the same.
  const submit = async (values: Answers) => {
    if (!leadId || !email) {
      reportFailure('No leadId or email provided for questionnaire submission');
      showToast(TOASTS.MISSING_INFO);
      return close();
    }
    // Covers all questions in their order, including those that were not drawn; a field without a
    // value is sent as an empty text.
    const responses = questions.map(({ key }, index) => ({
      key,
      value: values[fieldName(index)] ?? '',
    }));
    try {
      await saveAnswers({ username: email, category: 'question', responses });
      // Each entry gives one pair or none, so unanswered questions leave no trace in the event:
      // with only 'Now' chosen the result is { timeframe: 'Now' }.
      const given = Object.entries(REPORTED_ANSWERS).flatMap(([name, key]) => {
        const answer = responses.find((response) => response.key === key)?.value;
        return answer ? [[name, answer]] : [];
      });
      // Comes after the awaited save, so a save that fails is not reported as a completed form.
      report(FIREBASE_EVENTS.POST_LEAD_FORM, Object.fromEntries(given));
      showToast(TOASTS.SUCCESS);
    } catch (error) {
      // The error ends here and is not thrown again, so that the close below is still reached.
      reportFailure(`Error submitting questionnaire: ${error}`, error);
      showFailure(error, 'Unable to submit questionnaire', { text2: 'Please try again later' });
    }
    close();
  };

  // Done is disabled until the form is valid and again while saving, when the loader takes the
  // place of its text. The guard for sending sits inside handleSubmit's callback, so a press on an
  // invalid form does not use it up.
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.header}>
        <Pressable role="button" accessibilityLabel="Close" onPress={closeByX} style={styles.side}>
          <Text style={styles.close}>{TEXTS.CLOSE_BUTTON}</Text>
        </Pressable>
        <Text accessibilityRole="header" style={styles.title}>
          {TEXTS.TITLE}
        </Text>
        <View style={styles.side} />
      </View>
      <AboveKeyboard style={styles.page}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          <View style={styles.intro}>
            <Text style={styles.subtitle}>{TEXTS.SUBTITLE}</Text>
            <icons.IsolationMode size={60} />
          </View>
          {questions.map((question, index) => renderQuestion(question, index, control))}
          <View style={styles.footer}>
            <Button
              text={isPending ? '' : TEXTS.DONE_BUTTON}
              disabled={!formState.isValid || isPending}
              showActivityLoader={isPending}
              handlePress={() =>
                void handleSubmit((values) => sendOnce(() => void submit(values)))()
              }
            />
            <Button
              text={TEXTS.SKIP_BUTTON}
              variant="secondary"
              handlePress={() => close(ABANDONMENT_ACTION_LABEL.SKIP)}
            />
          </View>
        </ScrollView>
      </AboveKeyboard>
    </SafeAreaView>
  );
};

/**
 * `side` is used for the X and for an empty view opposite it; their equal widths keep the title
 * centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.card },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
  },
  side: { width: 56, height: '100%', alignItems: 'center', justifyContent: 'center' },
  close: { fontSize: 20 },
  title: { flex: 1, fontSize: 18, fontWeight: '600', textAlign: 'center' },
  body: { padding: 20 },
  intro: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginBottom: 32,
  },
  subtitle: { flexShrink: 1, fontSize: 16, lineHeight: 24 },
  footer: { gap: 8 },
});
