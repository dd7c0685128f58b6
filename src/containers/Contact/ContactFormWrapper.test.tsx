/** @jest-environment ./jest/sandboxEnvironment.js */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { TOAST_MESSAGES, toastQueue } from '@/lib/toast';
import { testDoor } from '@/platform/testDoor';
import { useConversations } from '@/queries/inbox';
import { http, store } from '@/store';
import { logoutUserSuccess } from '@/store/slices/auth';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { ContactFormWrapper } from './ContactFormWrapper';

const LEAD = API_ROUTES.CONTACT_SELLER;
const onContactSubmission = jest.fn();

/**
 * Mounts the inbox query beside the form. Tests that change the inbox first wait until
 * `queryClient.isFetching()` is 0, so that this first load cannot pick up the change by accident.
 */
const Page = ({ imtId }: { imtId: string }) => {
  useConversations();
  return <ContactFormWrapper imtId={imtId} onContactSubmission={onContactSubmission} />;
};
/**
 * Builds a navigator with a single screen on every call, so that the screen closes over the boat
 * id of its own test.
 */
const openForm = async (imtId = '1001') => {
  const screens = { page: () => <Page imtId={imtId} /> };
  const Navigation = createStaticNavigation(createNativeStackNavigator({ screens }));
  await render(<Navigation />, { wrapper: AppState });
};
const field = (name: string) => screen.getByTestId(`${name}_input`);
const press = () => fireEvent.press(screen.getByTestId('contact_seller_button'));
/**
 * Takes the toast out of the queue as it reads it. Without that, a second call would return at
 * once with the old toast instead of waiting for the next.
 */
const nextToast = async () => {
  await waitFor(() => expect(toastQueue.first()).toBeDefined());
  const toast = toastQueue.first()!;
  toastQueue.remove(toast.id);
  return toast.text1;
};
/**
 * The first argument of a recorded call is compared with the event's name and the second is
 * returned, so other events, such as page views, do not disturb the expectations.
 */
const reportedLeads = () =>
  testDoor
    .calls('firebase')
    .filter(({ args }) => args[0] === 'contact_form_submitted')
    .map(({ args }) => args[1]);

// Signing in comes last, after the store, the query cache and the sandbox have been reset, so each
// test opens the form with the same buyer's account and without the cached records of the test
// before.
beforeEach(async () => {
  store.dispatch(logoutUserSuccess());
  testDoor.reset();
  onContactSubmission.mockClear();
  queryClient.clear();
  await sandbox.reset();
  await signInAs('bella.buyer@test.example');
});

test('a refused message leaves everything as it was typed, for another try', async () => {
  // `times: 1` spends the refusal on the first press; the second press gets the sandbox's ordinary
  // answer.
  await sandbox.rule({ path: LEAD, status: 400, body: { message: 'No' }, times: 1 });
  await openForm();
  await waitFor(() => expect(field('email')).toHaveDisplayValue('bella.buyer@test.example'));
  await fireEvent.changeText(field('comments'), 'Is she dry?');
  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.ERROR);
  expect(reportedLeads()).toEqual([]);
  expect(onContactSubmission).not.toHaveBeenCalled();
  expect(field('comments')).toHaveDisplayValue('Is she dry?');

  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.SUCCESS);
  // Compares the whole list, so it also proves that the two presses together reported one lead.
  expect(reportedLeads()).toEqual([
    {
      action_type: 'contact form submit',
      listing_id: '1001',
      lead_id: expect.any(Number),
      action_label: 'contact form modal',
      detailed_page_name: 'boat details',
      qm_is_logged_in: 'true',
      platform: 'android',
      device_type: 'mobile',
    },
  ]);
});

test("a message whose answer got lost has been sent when the inbox has it from the buyer, not by the seller's news", async () => {
  await openForm();
  await waitFor(() => expect(field('email')).toHaveDisplayValue('bella.buyer@test.example'));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Without `times` the rule holds for both presses. No answer ever comes back, so only the inbox
  // can tell the outcomes apart.
  await sandbox.rule({ path: LEAD, drop: true });
  const conversation = `${API_ROUTES.INBOX_CONVERSATIONS}/conv-1/messages`;
  // Posts as someone else and then returns to the buyer's session, because the form must send as
  // the buyer.
  const write = async (email: string, text: string) => {
    await signInAs(email);
    await http.post(conversation, { text });
    await signInAs('bella.buyer@test.example');
  };
  await fireEvent.changeText(field('comments'), 'Is she dry?');

  // The same words from the seller must not pass for the buyer's message, so this press still ends
  // in an error.
  await act(() => write('sam.seller@test.example', 'Is she dry?'));
  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.ERROR);

  // Now the buyer has written the text, and the same lost answer counts as a success.
  await act(() => write('bella.buyer@test.example', 'Is she dry?'));
  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.SUCCESS);
});

// The columns are the message that really arrived, the text typed into the form, and the toast
// expected. The third row shows that an empty text is not matched by just any message; the fourth
// shows that empty matches empty.
test.each([
  ['Is she dry?', 'Is she dry?', 'SUCCESS'],
  ['Is she dry?', 'Is she fast?', 'ERROR'],
  ['Is she dry?', '', 'ERROR'],
  ['', '', 'SUCCESS'],
] as const)(
  'when %j has opened a conversation unnoticed, an unanswered %j is told as %s',
  async (arrived, typed, outcome) => {
    await openForm('1006');
    await waitFor(() => expect(field('email')).toHaveDisplayValue('bella.buyer@test.example'));
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    // Posts the lead past the form, after the first load has settled, so the conversation exists
    // on the server while the screen has not been told of it.
    await http.post(LEAD, { imtId: 1006, customer: { comments: arrived } });
    await sandbox.rule({ path: LEAD, status: 500 });
    await fireEvent.changeText(field('comments'), typed);
    await press();
    expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER[outcome]);
  },
);

test('two presses send one message, and silent analytics do not make it fail', async () => {
  testDoor.fail('firebase.logEvent');
  testDoor.fail('firebase.getAppInstanceId');
  await openForm();
  await waitFor(() => expect(field('fullName')).toHaveDisplayValue('Bella Testbuyer'));
  // The second press follows without waiting for the toast of the first, which is the case where a
  // message could go out twice.
  await press();
  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.SUCCESS);
  // Lets pending work finish, so that a second toast would be in the queue by the time it is
  // checked to be empty.
  await act(async () => undefined);
  expect(toastQueue.first()).toBeUndefined();
  expect(onContactSubmission).toHaveBeenCalledTimes(1);
  expect(await sandbox.requests(LEAD)).toHaveLength(1);
});

test('records that come late fill in what the user has not typed into', async () => {
  // Both records arrive 800 ms late, which leaves time to press the button while the name is still
  // empty and the e-mail can still be edited.
  await sandbox.rule({ path: API_ROUTES.USER, delay: 800, times: 1 });
  await sandbox.rule({ path: API_ROUTES.PROFILE, delay: 800, times: 1 });
  await openForm();
  await press();
  await waitFor(() => expect(screen.getByText('Name field is required')).toBeTruthy());
  expect(field('email')).toHaveProp('editable', true);
  // Typing marks the name as changed, so the late record fills in e-mail and phone but leaves
  // 'Ann' alone.
  await fireEvent.changeText(field('fullName'), 'Ann');

  await waitFor(() => expect(field('email')).toHaveDisplayValue('bella.buyer@test.example'));
  await waitFor(() => expect(field('phone')).toHaveDisplayValue('555-010-1111'));
  expect(field('email')).toHaveProp('editable', false);
  expect(field('fullName')).toHaveDisplayValue('Ann');
  // The error goes away without another press: once a form has been submitted, arriving records
  // validate it again, which also frees the button.
  await waitFor(() => expect(screen.queryByTestId('error_container')).toBeNull());
  await press();
  expect(await nextToast()).toBe(TOAST_MESSAGES.DEALER.SUCCESS);
});
