/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { toastQueue } from '@/lib/toast';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { promptGuestSignup } from '@/store/slices/app/actions';
import { logoutUserSuccess } from '@/store/slices/auth';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs, signInAsGuest } from '../../../jest/sandbox';
import { Like } from './Like';

/**
 * The id comes back in the request patterns and in the event's `listing_id`.
 */
const BOAT = { id: '1001', make: 'Grand Banks', model: '54', class: 'Trawler', year: 2019 };

/**
 * Extra props come last, so a test can override the defaults.
 */
const show = (props = {}) =>
  render(<Like boat={BOAT} likeIterationLabel="Like Button 1" {...props} />, { wrapper: AppState });
/**
 * The label "Like Button 1" in snake case.
 */
const heart = () => screen.getByTestId('like_button_1');
const press = () => fireEvent.press(heart());
/**
 * Read from the accessibility state, which the component sets from `isLiked`, so no icon has to be
 * inspected.
 */
const isFilled = () => heart().props.accessibilityState.selected;
/**
 * Keeps only the parameters of `boat_saved` events, in the order they were sent.
 */
const savedEvents = () =>
  testDoor
    .calls('firebase')
    .filter(({ args }) => args[0] === 'boat_saved')
    .map(({ args }) => args[1]);
/**
 * Reads of the liked boats are left out, so what remains is the changes, each as method and query.
 */
const sentLikes = async () =>
  (await sandbox.requests(API_ROUTES.LIKED_BOATS))
    .filter(({ method }) => method !== 'GET')
    .map(({ method, query }) => `${method} ${query}`);

// The store, the query cache and the test door are shared by all tests here, so each test starts
// by clearing what the one before it left behind.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  testDoor.reset();
  store.dispatch(logoutUserSuccess());
  // The guest test leaves this flag set, and it would pass at once on a leftover `true`.
  store.dispatch(promptGuestSignup(false));
});

test('a press likes the boat and the next one unlikes it', async () => {
  await signInAs('bella.buyer@test.example');
  await show();
  // Lets the first reads finish, so that a change of the heart afterwards comes from the press.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(isFilled()).toBe(false);

  await press();
  await waitFor(() => expect(isFilled()).toBe(true));
  // The second press has to start from a settled state, with neither the like nor a refetch still
  // under way.
  await waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));
  await press();
  await waitFor(() => expect(isFilled()).toBe(false));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));

  expect(await sentLikes()).toEqual([
    expect.stringMatching(/^POST .*1001/),
    expect.stringMatching(/^DELETE .*1001/),
  ]);
  // Liking and unliking send the same parameters, hence two equal entries.
  expect(savedEvents()).toEqual(
    Array(2).fill({
      action_type: 'SRP heart',
      action_label: 'heart click',
      detailed_page_name: 'search results',
      listing_id: '1001',
    }),
  );
});

test('a double press likes once', async () => {
  await signInAs('bella.buyer@test.example');
  await show();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // The handler is taken once and called twice within one `act`, so both calls see the heart as
  // not yet liked. Only the ref in `useLike` can tell the second press from the first.
  const { onClick } = heart().props;
  await act(() => {
    const event = { stopPropagation: () => {} };
    onClick(event);
    onClick(event);
  });
  await waitFor(() => expect(isFilled()).toBe(true));
  await waitFor(() => expect(queryClient.isMutating() + queryClient.isFetching()).toBe(0));
  expect(await sentLikes()).toHaveLength(1);
  expect(savedEvents()).toHaveLength(1);
});

// The press waits for the reports before it sends the like, so an error that escaped from them
// would stop the like.
test('a like goes on when the services that hear of it fail', async () => {
  await signInAs('bella.buyer@test.example');
  for (const service of ['firebase.logEvent', 'branch', 'facebook']) testDoor.fail(service);
  await show();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await press();
  await waitFor(() => expect(isFilled()).toBe(true));
});

test('a like that fails says so, and the heart is empty again', async () => {
  await signInAs('bella.buyer@test.example');
  // The rule names POST alone, so reading the liked boats is not affected.
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'POST', status: 500 });
  await show();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await press();
  await waitFor(() => expect(toastQueue.first()?.text1).toBe('Unable to like boat.'));
  await waitFor(() => expect(isFilled()).toBe(false));
});

test('a guest is asked to sign up, and the heart stays empty', async () => {
  signInAsGuest();
  await show({ isFromSavedSearchCarousel: true });
  await press();
  // The prompt is dispatched at the end of the press handler, after the event has gone out, so the
  // checks below need no wait of their own.
  await waitFor(() => expect(store.getState().app.promptSignUp).toBe(true));
  expect(isFilled()).toBe(false);
  // The press is still reported for a guest, but no change may reach the server.
  expect(await sentLikes()).toEqual([]);
  // The carousel flag decides the page name here, whatever route the component stands on.
  expect(savedEvents()).toEqual([
    expect.objectContaining({
      detailed_page_name: 'myboats',
      site_section: 'saved boats',
      site_subsection: 'myboats',
    }),
  ]);
});
