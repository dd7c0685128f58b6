/** @jest-environment ./jest/sandboxEnvironment.js */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { PROVIDERS } from '@/constants/providers';
import { AuthProvider } from '@/containers/App/signIn/AuthProvider';
import { secureStore } from '@/platform/secureStore';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { promptGuestSignup } from '@/store/slices/app';
import { authSuccess } from '@/store/slices/auth';

import { AppState } from '../../../jest/AppState';
import { LoginModal } from './LoginModal';

const Stack = createNativeStackNavigator();
/**
 * Builds a session in which just the provider varies, as that is what separates a guest from an
 * account holder in these tests.
 */
const user = (provider: string) => ({
  user: { email: 'someone@test.example' },
  idToken: 'token',
  authToken: '',
  refreshToken: '',
  provider,
  deviceID: 'device',
});
/**
 * Waits inside act, so the renders and effects that follow the dispatch are done before the next
 * expectation.
 */
const ask = () => act(async () => store.dispatch(promptGuestSignup(true)));
/** Ends with what the press has begun. */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * React Native reports the hardware back key to a modal as a close request, so this event stands
 * for the key.
 */
const pressBackKey = () => fireEvent(screen.getByTestId('login-modal'), 'requestClose');

/**
 * The route name matters: the modal picks its first page by it, and "profile" gives a different
 * heading from "home".
 */
const show = async (provider: string, route = 'home') => {
  // The session goes into the store before rendering, so the modal knows from its first render
  // whether it faces a guest.
  store.dispatch(authSuccess(user(provider)));
  await render(
    <AppState>
      <AuthProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name={route} component={LoginModal} />
          </Stack.Navigator>
        </NavigationContainer>
      </AuthProvider>
    </AppState>,
  );
  // Asked after mounting, so each test sees the prompt arrive at a screen that is already open.
  await ask();
};

test('the back key leads a guest through the pages seen, and out; it opens anew', async () => {
  await show(PROVIDERS.GUEST);
  await fireEvent.press(screen.getByTestId('email_button'));
  await fireEvent.press(screen.getByText('Sign Up'));
  await fireEvent.press(screen.getByText('Log In'));

  // The pages seen are landing, log in, sign up and log in again. Three presses walk back over
  // sign up, log in and landing, each known by a text of its own, and the fourth closes the modal.
  await pressBackKey();
  expect(screen.getByText('Your password must contain:')).toBeOnTheScreen();
  await pressBackKey();
  expect(screen.getByText('Forgot Password?')).toBeOnTheScreen();
  await pressBackKey();
  expect(screen.getByText('Save More Boats with a Free Account')).toBeOnTheScreen();
  await pressBackKey();
  expect(screen.queryByTestId('login-modal')).toBeNull();
  // The flag in the store must fall as well; a modal that was merely hidden would pass the line
  // above.
  expect(store.getState().app.promptSignUp).toBe(false);

  await ask();
  expect(screen.getByText('Save More Boats with a Free Account')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('close-login-modal-button'));
  expect(screen.queryByTestId('login-modal')).toBeNull();
});

test('a sign-in closes it, unless the phone cannot keep it', async () => {
  await show(PROVIDERS.GUEST, 'profile');
  expect(screen.getByText('Sign In / Register')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('email_button'));
  await fireEvent.changeText(screen.getByTestId('email_input'), 'bella.buyer@test.example');
  await fireEvent.changeText(screen.getByTestId('password_input'), 'Passw0rd1');

  const { setItem } = secureStore;
  const keeping = jest.spyOn(secureStore, 'setItem');
  // Fails just the writes whose key ends in "_auth"; the rest reach the real store, so the sign-in
  // breaks at that single step.
  keeping.mockImplementation((key, text) =>
    key.endsWith('_auth') ? Promise.reject(new Error('No room')) : setItem(key, text),
  );
  await press('Continue');
  // The second press repeats the same sign-in with storage working. It can find the button just
  // because the first failure left the modal open.
  keeping.mockRestore();
  await press('Continue');
  await waitFor(() => expect(screen.queryByTestId('login-modal')).toBeNull());
  expect(store.getState().auth.provider).toBe(PROVIDERS.COGNITO);
});

test('a guest who signs up is known to the marketing service as the new account', async () => {
  await show(PROVIDERS.GUEST);
  const email = 'new.sailor@test.example';
  await fireEvent.press(screen.getByTestId('email_button'));
  await fireEvent.press(screen.getByText('Sign Up'));
  await fireEvent.changeText(screen.getByTestId('email_input'), email);
  await fireEvent.changeText(screen.getByTestId('password_input'), 'Passw0rd1');
  await press('Continue');
  // The first code is followed by a resend and then a second code. Finding "Resend" and the code
  // field again shows that the form stayed open after the first try.
  await fireEvent.changeText(screen.getByTestId('code_input'), '000000');
  await press('Verify');
  await press('Resend');
  await fireEvent.changeText(screen.getByTestId('code_input'), '123456');
  await press('Verify');

  // Compares the arguments of the recorded calls. One matching entry is enough, so other events
  // and their order do not matter.
  const events = testDoor.calls('iterable.trackEvent').map(({ args }) => args);
  expect(events).toContainEqual(['signUp', expect.objectContaining({ userId: email })]);
});

test('who has an account is not asked', async () => {
  // The prompt is dispatched here too, so the test shows that the modal takes the request back for
  // an account holder.
  await show(PROVIDERS.GOOGLE);
  expect(screen.queryByTestId('login-modal')).toBeNull();
  expect(store.getState().app.promptSignUp).toBe(false);
});
