/*
 * Fetches the questions meant for an e-mail address and saves the answers to them. Both requests
 * run through one wrapper that reports a failure and throws the same error on, so React Query
 * still sees it. Both also run without waiting for a connection. The two readers at the end accept
 * a missing response, so they can be called while the query is still loading.
 */
import { queryOptions, useMutation } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { reportFailure } from '@/lib/reportFailure';
import { http } from '@/store';
import { addressPiece, backendMessage } from '@/utils/http';

export interface QuestionnaireQuestion {
  key: string;
  /** "boolean", "single-choice" or "free-text"; others may come. */
  type: string;
  question: string;
  answers?: string[];
}

export interface QuestionnaireResponse {
  shouldShow: boolean;
  /**
   * Each level may be absent, which is why getQuestionsFromResponse is the place to read the
   * questions.
   */
  questions?: { questionnaires?: { question?: QuestionnaireQuestion[] }[] };
}

export interface QuestionnaireAnswers {
  /** The e-mail address that the lead was sent with. */
  username: string;
  category: 'question';
  responses: { key: string; value: string }[];
}

/** A short timeout, because the user is waiting for the confirmation of their message. */
const LONGEST_WAIT_MS = 5000;

const all = ['questionnaire'] as const;
const details = [...all, 'details'] as const;

export const questionnaireKeys = {
  all,
  details,
  // The address is part of the key, so each buyer's questions are cached apart.
  detail: (email: string) => [...details, email] as const,
};

/**
 * The request comes as a function and is awaited inside the try block; otherwise a rejection would
 * pass by the catch.
 */
const recordFailure = async <Result>(
  what: string,
  request: () => Promise<Result>,
): Promise<Result> => {
  try {
    return await request();
  } catch (error) {
    // The operators are "or", not "??", so an empty message also gives way to the backend's text
    // and then to the fixed one.
    const message = (error as Error).message || backendMessage(error) || 'Unknown error';
    reportFailure(`${what}: ${message}`, error);
    throw error;
  }
};

const fetchQuestionnaire = (email: string) =>
  recordFailure('Error fetching questionnaire', async () => {
    // Checked inside the wrapper, so a missing address is recorded too, and no request goes out.
    if (!email) throw new Error('Email is required to fetch questionnaire');
    const address = `${API_ROUTES.QUESTIONNAIRE}/${addressPiece(email)}/questions`;
    return (await http.get<QuestionnaireResponse>(address, { timeout: LONGEST_WAIT_MS })).data;
  });

const saveAnswers = (answers: QuestionnaireAnswers) =>
  recordFailure(
    'Error saving questionnaire answers',
    async () => (await http.post(API_ROUTES.QUESTIONNAIRE_SAVE_ANSWER, answers)).data,
  );

export const questionnaireQueryOptions = {
  detail: (email: string) =>
    queryOptions({
      queryKey: questionnaireKeys.detail(email),
      queryFn: () => fetchQuestionnaire(email),
      // The buyer is waiting: fail at once instead of pausing offline or retrying.
      networkMode: 'always',
      retry: false,
    }),
};

export const useSaveQuestionnaireAnswers = () =>
  useMutation({ mutationFn: saveAnswers, networkMode: 'always' });

/** Only the first questionnaire counts. */
export const getQuestionsFromResponse = (
  response?: QuestionnaireResponse,
): QuestionnaireQuestion[] => response?.questions?.questionnaires?.[0]?.question ?? [];

/**
 * The flag alone is not enough: with shouldShow true and an empty list the result is false, so no
 * empty form appears.
 */
export const shouldShowQuestionnaire = (response?: QuestionnaireResponse): boolean =>
  response?.shouldShow === true && getQuestionsFromResponse(response).length > 0;
