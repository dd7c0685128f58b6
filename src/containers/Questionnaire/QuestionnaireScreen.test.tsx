/** @jest-environment ./jest/sandboxEnvironment.js */
import { createStaticNavigation, NavigationRouteContext, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { navigate, navigationRef } from '@/navigation';
import { testDoor } from '@/platform/testDoor';

import { AppState } from '../../../jest/AppState';
import { sandbox } from '../../../jest/sandbox';
import { QuestionnaireScreen } from './QuestionnaireScreen';

/**
 * The screen has no control for the type 'colour', so that question tests what happens to one that
 * cannot be drawn.
 */
const QUESTIONS = [
  { key: 'when-do-you-plan-to-buy', type: 'single-choice', question: 'When?', answers: ['Now'] },
  { key: 'colour', type: 'colour', question: 'Which colour?' },
  { key: 'where-do-you-boat', type: 'free-text', question: 'Where?' },
];
/**
 * The ids as analytics receives them; `open` passes the same values under the names of the route's
 * parameters.
 */
const LEAD = { lead_id: 9001, imt_id: '1001' };
const onComplete = jest.fn();

/** Adds the callback on the way to the screen: the navigator warns of a function in its state. */
const Questionnaire = () => {
  const route = useRoute();
  return (
    <NavigationRouteContext.Provider value={{ ...route, params: { ...route.params, onComplete } }}>
      <QuestionnaireScreen />
    </NavigationRouteContext.Provider>
  );
};

/**
 * 'boat' is the first screen and so the initial one. It gives the questionnaire something to go
 * back to.
 */
const Navigation = createStaticNavigation(
  createNativeStackNavigator({ screens: { boat: () => null, questionnaire: Questionnaire } }),
);

/**
 * Starts on 'boat' and then navigates, inside act, so that the new screen and its effects have
 * settled before the test goes on.
 */
const open = async () => {
  await render(<Navigation ref={navigationRef} />, { wrapper: AppState });
  const lead = { leadId: LEAD.lead_id, imtId: LEAD.imt_id, email: 'ann@test.example' };
  await act(async () => navigate('questionnaire', { ...lead, questions: QUESTIONS }));
};
const done = () => screen.getByTestId('done_button');
/**
 * Keeps the events of the lead form, each as its name and parameters, and leaves out whatever else
 * went to Firebase.
 */
const reported = () =>
  testDoor
    .calls('firebase')
    .filter(({ args }) => String(args[0]).startsWith('post_lead_form'))
    .map(({ args }) => args);
/**
 * Sent when the screen opens, so it comes first in each expected list.
 */
const DISPLAYED = ['post_lead_form_displayed', LEAD];

// The mock and the recorded calls are shared by the tests, which count them exactly.
beforeEach(async () => {
  testDoor.reset();
  onComplete.mockClear();
  await sandbox.reset();
});

test('one real answer is enough to be sent, and goes out with the open questions', async () => {
  await open();
  expect(screen.queryByText('Which colour?')).toBeNull();
  // Blanks do not count as an answer, because the schema trims before it looks.
  await fireEvent.changeText(screen.getByTestId('free-text-input'), '  ');
  expect(done()).toBeDisabled();
  await fireEvent.press(screen.getByText('Now'));
  await waitFor(() => expect(done()).toBeEnabled());
  // Emptying the text again leaves 'Now' as the one answer, which must still be enough to send.
  await fireEvent.changeText(screen.getByTestId('free-text-input'), '');
  await fireEvent.press(done());

  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
  const [sent] = await sandbox.requests(new URL(API_ROUTES.QUESTIONNAIRE_SAVE_ANSWER).pathname);
  // Every question goes out in its order, even the one that was not drawn; those without an answer
  // carry an empty value.
  expect(sent!.body).toEqual({
    username: 'ann@test.example',
    category: 'question',
    responses: [
      { key: 'when-do-you-plan-to-buy', value: 'Now' },
      { key: 'colour', value: '' },
      { key: 'where-do-you-boat', value: '' },
    ],
  });
  // Only the timeframe is reported: the emptied answer is dropped, and 'colour' is not among the
  // answers that analytics asks for.
  expect(reported()).toEqual([DISPLAYED, ['post_lead_form', { ...LEAD, timeframe: 'Now' }]]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('boat');
});

// The last row presses the device's back key, which is reported under the same label as the X.
test.each([
  ['Skip', () => fireEvent.press(screen.getByTestId('skip_button'))],
  ['X - close', () => fireEvent.press(screen.getByLabelText('Close'))],
  ['X - close', () => act(async () => testDoor.emit('back'))],
])('leaving by "%s" is reported, and the lead goes on', async (label, leave) => {
  await open();
  await leave();
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(reported()).toEqual([
    DISPLAYED,
    ['post_lead_form_abandoned', { ...LEAD, action_label: label }],
  ]);
});
