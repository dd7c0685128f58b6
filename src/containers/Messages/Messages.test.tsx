/** @jest-environment ./jest/sandboxEnvironment.js */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { toastQueue } from '@/lib/toast';
import { navigationRef } from '@/navigation';
import { links } from '@/platform/links';
import { http, store } from '@/store';
import { logoutUserSuccess } from '@/store/slices/auth';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs, signInAsGuest } from '../../../jest/sandbox';
import { MessageScreen } from './MessageScreen';
import { MessagesScreen } from './MessagesScreen';

const INBOX = API_ROUTES.INBOX_CONVERSATIONS;
/**
 * Begins with the inbox path, so a filter on that prefix finds requests for the thread too.
 */
const THREAD = `${INBOX}/conv-1`;

/**
 * A real navigator with both screens, so that pressing a row truly opens the conversation.
 */
const Navigation = createStaticNavigation(
  createNativeStackNavigator({ screens: { profile: MessagesScreen, message: MessageScreen } }),
);

/**
 * Signs in before rendering, so that the screens are drawn for that user from the start.
 */
const openInbox = async (email = 'bella.buyer@test.example') => {
  await signInAs(email);
  await render(<Navigation ref={navigationRef} />, { wrapper: AppState });
};
/** Until nothing is under way any more. */
const settle = () =>
  waitFor(() => expect(queryClient.isFetching() + queryClient.isMutating()).toBe(0));

/**
 * Opens the conversation at the given index, counted from 0. It waits for the opening requests to
 * end, so that rules set afterwards meet just what the test itself triggers.
 */
const openThread = async (row: number) => {
  await openInbox();
  await waitFor(() => expect(screen.getAllByTestId('inbox-message')).toHaveLength(3));
  await fireEvent.press(screen.getAllByTestId('inbox-message')[row]!);
  await screen.findAllByTestId('message-text');
  await settle();
};
/**
 * The sandbox's record of requests with this method, for the inbox and everything below it.
 */
const sent = async (method: string) =>
  (await sandbox.requests()).filter((one) => one.method === method && one.path.startsWith(INBOX));
const field = () => screen.getByTestId('message-input');

// Applies to query keys that begin with 'inbox'. Failed loads are retried after 10 ms, which keeps
// the tests of failures short.
beforeAll(() => queryClient.setQueryDefaults(['inbox'], { retryDelay: 10 }));
// Lets requests finish before the next test, where a late answer could disturb the fresh state.
afterEach(settle);
// User, server and cache all outlive a test, so each is put back; a filled cache would show rows
// without a request.
beforeEach(async () => {
  store.dispatch(logoutUserSuccess());
  await sandbox.reset();
  queryClient.clear();
});

test('conversations stay when a refresh fails', async () => {
  await openInbox();
  await screen.findAllByTestId('inbox-message');
  // Set after the first load, so that the refresh is what fails.
  await sandbox.rule({ path: INBOX, status: 500 });
  await act(() => queryClient.invalidateQueries({ queryKey: ['inbox'] }, { cancelRefetch: true }));
  // Proves that the refresh did fail; without this, three rows would say nothing about keeping old
  // data.
  expect(queryClient.getQueryState(['inbox', 'conversations'])?.status).toBe('error');
  expect(screen.getAllByTestId('inbox-message')).toHaveLength(3);
});

test('an inbox that never loaded says so and tries again, "no messages" is never claimed', async () => {
  // A status of 200 without the expected data has to count as a failure, not as an empty inbox.
  // The rule is limited to four uses, so that the later press can get a proper answer.
  await sandbox.rule({ path: INBOX, status: 200, body: {}, times: 4 });
  await openInbox();
  expect(screen.getAllByTestId('skeleton-item')).toHaveLength(7);
  await fireEvent.press(await screen.findByTestId('error_button', {}, { timeout: 15_000 }));
  expect(screen.queryByTestId('inbox-empty')).toBeNull();
  await screen.findAllByTestId('inbox-message');
});

test('a conversation with an account that is gone is there like any other', async () => {
  // The conversation carries no details of the other participant, and its row is expected to say
  // "Private Seller".
  const conversations = [{ publicId: 'conv-1', whoAmI: 'buyer', friendlyName: 'Scout 215' }];
  await sandbox.rule({ path: INBOX, body: { status: 'success', data: { conversations } } });
  await openInbox();
  await fireEvent.press(await screen.findByText('Private Seller'));
  await screen.findAllByTestId('message-text');
});

test('a guest is invited to sign in, and nothing is asked', async () => {
  signInAsGuest();
  await render(<Navigation ref={navigationRef} />, { wrapper: AppState });
  await fireEvent.press(screen.getByTestId('do-more-card-tap-button'));
  expect(store.getState().app.promptSignUp).toBe(true);
  // The invitation must stand in for the load: no request for the inbox may have gone out.
  expect(await sandbox.requests(INBOX)).toEqual([]);
});

test('a message pressed twice goes out once, and what is typed meanwhile stays', async () => {
  await openThread(0);
  // The delay keeps the first message under way during the second press and the further typing.
  await sandbox.rule({ path: `${THREAD}/messages`, method: 'POST', delay: 200 });
  await fireEvent.changeText(field(), ' Is Saturday fine? ');
  await fireEvent.press(screen.getByTestId('send-button'));
  await fireEvent.press(screen.getByTestId('send-button'));
  await fireEvent.changeText(field(), 'Or Sunday?');
  await waitFor(() => expect(screen.getByText('Is Saturday fine?')).toBeTruthy());

  // The answer to the first message must not empty a field that holds a newer text.
  expect(field().props.value).toBe('Or Sunday?');
  // One entry shows that the second press sent nothing, and its text shows that the surrounding
  // blanks were cut.
  expect((await sent('POST')).map(({ body }) => body)).toEqual([
    { text: 'Is Saturday fine?', senderId: 501, recipientId: 502 },
  ]);
  // Once the first message is through, sending works again, and the field empties because its text
  // has not changed since.
  await fireEvent.press(screen.getByTestId('send-button'));
  await waitFor(() => expect(field().props.value).toBe(''));
});

test('a message that did not go out is still there, and the user is told', async () => {
  await openThread(0);
  await sandbox.rule({ path: `${THREAD}/messages`, method: 'POST', status: 500 });
  await fireEvent.changeText(field(), 'Is Saturday fine?');
  await fireEvent.press(screen.getByTestId('send-button'));
  await waitFor(() => expect(toastQueue.first()?.text1).toMatch('Unable to send'));
  // Emptying the field on failure would lose what the user wrote.
  expect(field().props.value).toBe('Is Saturday fine?');
});

test('a message whose answer got lost has been sent when its conversation holds it', async () => {
  await openThread(0);
  const text = 'Thank you!';
  // Writes past the screen, directly over HTTP, and then returns to the buyer, so that the next
  // press comes from her again.
  const writeAs = async (email: string) => {
    await signInAs(email);
    await http.post(`${THREAD}/messages`, { text });
    await signInAs('bella.buyer@test.example');
  };
  // Loses one answer, then waits until the requests that follow have ended, so that the field
  // shows the final verdict.
  const sendInVain = async () => {
    await sandbox.rule({ path: `${THREAD}/messages`, method: 'POST', drop: true, times: 1 });
    await fireEvent.press(screen.getByTestId('send-button'));
    await settle();
  };
  await fireEvent.changeText(field(), text);

  // The same text from the other participant must not count as the user's message arriving.
  await act(() => writeAs('sam.seller@test.example'));
  await sendInVain();
  expect(field().props.value).toBe(text);

  // Stands for a message that did arrive although its answer was lost: the same text, now from the
  // user herself.
  await act(() => writeAs('bella.buyer@test.example'));
  await sendInVain();
  expect(field().props.value).toBe('');
  // One copy from the seller and one from the buyer; the two dropped attempts added none.
  expect(screen.getAllByText(text)).toHaveLength(2);
});

test('opening a conversation marks it as read for the user alone, once', async () => {
  await openThread(0);
  await fireEvent.changeText(field(), 'Thanks');
  await fireEvent.press(screen.getByTestId('send-button'));
  await screen.findByText('Thanks');
  await settle();
  // The list is read after a message was sent and everything settled, so a second marking would
  // show up here. The body names the buyer's count alone and leaves the seller's untouched.
  expect((await sent('PATCH')).map(({ path, body }) => [path, body])).toEqual([
    [THREAD, { buyerUnreadMessageCount: 0 }],
  ]);
});

test("a seller who reads a conversation clears the seller's count", async () => {
  await openInbox('sam.seller@test.example');
  await fireEvent.press((await screen.findAllByTestId('inbox-message'))[0]!);
  // The marking follows the opening without a further press, hence the wait.
  await waitFor(async () => expect(await sent('PATCH')).toHaveLength(1));
  expect((await sent('PATCH'))[0]!.body).toEqual({ sellerUnreadMessageCount: 0 });
});

test('nothing can be written to a broker', async () => {
  // Index 1 is the second row, the conversation with a broker.
  await openThread(1);
  expect(field().props.editable).toBe(false);
});

test('a notice is drawn from Markdown; HTML and strange links in it do nothing', async () => {
  // Replaces the real opening of links, so that the calls can be counted and nothing leaves the
  // test.
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  // Covers a heading with emphasis, raw HTML, a link with a script scheme and an https link.
  const text =
    '# Stay *safe*\n\n<b onclick="x">Read</b> [this](javascript:run) or [that](https://a.test/).';
  // The base for two of the three messages; the copy with a null text checks that a notice without
  // text does not break the screen.
  const message = { id: 1, text, createdAt: '', messageType: 'SYSTEM' };
  await sandbox.rule({
    path: `${THREAD}/messages`,
    method: 'GET',
    body: {
      status: 'success',
      data: {
        messages: [
          message,
          { ...message, id: 2, text: 'x', messageType: 'USER' },
          { ...message, id: 3, text: null },
        ],
      },
    },
  });
  await openThread(0);
  expect(screen.getByText('Stay safe')).toHaveStyle({ fontSize: 14, fontWeight: '700' });
  // The tags appear as plain characters, while both links are reduced to their words.
  expect(screen.getByText('<b onclick="x">Read</b> this or that.')).toBeTruthy();
  await fireEvent.press(screen.getByText('this', { exact: false }));
  expect(open).not.toHaveBeenCalled();
  // This query fails on more than one match, so it also proves that "this" was not made a link.
  await fireEvent.press(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith('https://a.test/');
});
