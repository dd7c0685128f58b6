/*
 * Offers a fixed set of questions to buyers and accepts their answers without keeping them. An
 * email that begins with `noquestions` turns `shouldShow` off, though the questions are still
 * sent.
 */
import { DONE } from '../http/answers.ts';
import type { Route } from '../http/types.ts';

const QUESTIONS = [
  {
    key: 'when-do-you-plan-to-buy',
    type: 'single-choice',
    question: 'When do you plan to buy?',
    answers: ['Now', 'Within a year'],
  },
  { key: 'do-you-currently-own-a-boat', type: 'boolean', question: 'Do you own a boat?' },
  { key: 'where-do-you-boat', type: 'free-text', question: 'Where do you boat?' },
];

export const questionnaireRoutes: Route[] = [
  {
    method: 'GET',
    path: '/quaymart-tpp/questionnaire/:email/questions',
    handler: ({ params }) => ({
      json: {
        shouldShow: !params.email?.startsWith('noquestions'),
        questions: { questionnaires: [{ question: QUESTIONS }] },
      },
    }),
  },
  {
    method: 'POST',
    path: '/quaymart-tpp/questionnaire/save-answer',
    // The request is not read, so whatever is sent gets the same reply.
    handler: () => DONE,
  },
];
