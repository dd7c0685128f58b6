/*
 * Checks the record that getUser builds for the two kinds of user. Signed-in users take name and
 * provider from their claims, while guests take their identity from the device and their tokens
 * from each instance.
 */
import type { IdTokenClaims } from '@/platform/signIn';
import { CognitoSocialUser, GuestUser } from './session';

/**
 * The case's claims are spread last, so they can replace the default e-mail.
 */
const account = (claims: IdTokenClaims) =>
  new CognitoSocialUser({
    username: 'sub-1',
    idToken: 'id',
    accessToken: 'access',
    refreshToken: '',
    claims: { email: 'ann@test.example', ...claims },
  });

// The lookup ignores case, and an unlisted or absent identity falls back to COGNITO.
test.each([
  [undefined, 'COGNITO'],
  ['GOOGLE', 'Google'],
  ['SignInWithApple', 'SignInWithApple'],
  ['Facebook', 'COGNITO'],
])('identity provider %s is kept as %s', (providerName, provider) => {
  const identities = providerName ? [{ providerName }] : undefined;
  expect(account({ identities }).getUser().provider).toBe(provider);
});

// Only the first two words count: "Marsh" is dropped from the split but stays in the full name.
test.each([
  ['Ann Mary Marsh', 'Ann', 'Mary'],
  ['Ann', 'Ann', ''],
  [undefined, '', ''],
])('name %s', (name, givenName, familyName) => {
  expect(account({ name }).getUser().user).toEqual({
    name: name ?? '',
    email: 'ann@test.example',
    picture: '',
    givenName,
    familyName,
  });
});

test('guests of one device share its name and differ in their tokens', () => {
  const [one, other] = [new GuestUser().getUser(), new GuestUser().getUser()];
  expect(one.user).toEqual({ email: expect.stringMatching(/^[0-9a-f]{16}@/) });
  expect(other).toMatchObject({ user: one.user, deviceID: one.deviceID, provider: 'guest' });
  // Four distinct values show that no token is shared, either within a guest or between two.
  expect(new Set([one.idToken, one.authToken, other.idToken, other.authToken]).size).toBe(4);
  expect(JSON.parse(new GuestUser().serialize())).toMatchObject({ user: one.user });
});
