/*
 * Answers a user pool's JSON operations on a single POST route, on top of the accounts it is
 * given. A request header names the operation, which picks a function from a table; that function
 * reads the body's fields, looks up or changes an account and returns the answer's body. To
 * refuse, it throws a `Refusal`, and the route's handler turns that into a 400 answer. Password
 * sign-in and refresh end in the same token answer, and changes are written straight onto the
 * account objects that the lookups return.
 */
import type { Account } from '../accounts/account.ts';
import type { Accounts } from '../accounts/accounts.ts';
import { endRefreshTokens, issueTokens, readToken } from '../accounts/tokens.ts';
import type { Route } from '../http/types.ts';
import { type JsonRecord, asRecord, asText } from '../http/values.ts';

const PREFIX = 'AWSCognitoIdentityProviderService.';
/**
 * The one code that `checkCode` accepts, whatever the account. No code is generated or stored, so
 * the operations that announce one only describe a delivery.
 */
const CODE = '123456';
/**
 * Gives the answer for an expired code at once, so a client can reach that case without waiting.
 */
const EXPIRED_CODE = '000000';

/**
 * The type reaches the client as `__type`, and `instanceof` tells a refusal from a fault of the
 * program.
 */
class Refusal extends Error {
  type: string;

  constructor(type: string, message: string) {
    super(message);
    this.type = type;
  }
}

/** The sign-in service's protocol: one address, the operation named in a header. */
export function userPoolRoutes(accounts: Accounts): Route[] {
  const operations = createOperations(accounts);
  return [
    {
      method: 'POST',
      path: '/cognito',
      handler: ({ headers, json }) => {
        const operation = operations[operationName(headers['x-amz-target'])];
        try {
          // Thrown inside the `try`, so that a missing header or an unknown name gets a 400 answer
          // like the other refusals.
          if (!operation) throw new Refusal('UnknownOperationException', 'Unknown operation');
          return { json: operation(asRecord(json)), headers: JSON_TYPE };
        } catch (error) {
          // Errors of other kinds are no part of the protocol and go on to whoever called the
          // handler.
          if (!(error instanceof Refusal)) throw error;
          const { type, message } = error;
          return { status: 400, json: { __type: type, message }, headers: JSON_TYPE };
        }
      },
    },
  ];
}

const JSON_TYPE = { 'Content-Type': 'application/x-amz-json-1.1' };

/**
 * `AWSCognitoIdentityProviderService.SignUp` gives `SignUp`. A missing header gives the empty
 * string, and a name without the prefix comes back unchanged.
 */
export function operationName(target: string | string[] | undefined): string {
  return String(target ?? '').replace(PREFIX, '');
}

/**
 * The keys are the names that clients send, so renaming a method changes the protocol.
 */
function createOperations(accounts: Accounts): Record<string, (input: JsonRecord) => unknown> {
  /** Finds an account with a password; one that signs in through a provider counts as unknown. */
  const known = (input: JsonRecord): Account => {
    const account = accounts.byEmail(asText(input.Username));
    if (!account || account.provider)
      throw new Refusal('UserNotFoundException', 'User does not exist.');
    return account;
  };
  const ofAccessToken = (input: JsonRecord): Account => {
    const account = accounts.ofToken(asText(input.AccessToken), 'access');
    // The lookup can fail in two ways, with nothing or with the string 'gone'. Both are refused
    // alike, and what remains is an `Account`.
    if (!account || account === 'gone') {
      throw new Refusal('NotAuthorizedException', 'Access Token is not valid');
    }
    return account;
  };

  function signIn({ USERNAME, PASSWORD }: JsonRecord) {
    const account = accounts.byEmail(asText(USERNAME));
    // An unknown email, an account without a password and a wrong password give the same answer.
    // Confirmation is tested only after this, so an unconfirmed account shows itself here only to
    // the right password.
    if (!account?.password || account.password !== PASSWORD) {
      throw new Refusal('NotAuthorizedException', 'Incorrect username or password.');
    }
    if (!account.confirmed) {
      throw new Refusal('UserNotConfirmedException', 'User is not confirmed.');
    }
    return tokenAnswer(account, true);
  }

  // Serves both `InitiateAuth` and `GetTokensFromRefreshToken`. The answer leaves out a refresh
  // token, so the client has to keep the one it sent.
  function refresh(token: unknown) {
    const account = accounts.ofToken(asText(token), 'refresh');
    if (!account || account === 'gone') {
      throw new Refusal('NotAuthorizedException', 'Refresh Token has been revoked');
    }
    return tokenAnswer(account, false);
  }

  return {
    SignUp(input) {
      const email = asText(input.Username);
      // Asks only for text without spaces on both sides of an @: `a@b` passes, `a b@c` does not.
      if (!/^\S+@\S+$/.test(email)) {
        throw new Refusal('InvalidParameterException', 'Username should be an email.');
      }
      // Comes before the lookup, so a weak password is reported even when the email is already
      // taken.
      checkPassword(input.Password);
      if (accounts.byEmail(email)) {
        throw new Refusal(
          'UsernameExistsException',
          'An account with the given email already exists.',
        );
      }
      const { sub } = accounts.create(email, { password: asText(input.Password) });
      return { UserConfirmed: false, UserSub: sub, ...codeDelivery(email) };
    },
    ConfirmSignUp(input) {
      const account = known(input);
      checkCode(input);
      account.confirmed = true;
      return {};
    },
    ResendConfirmationCode(input) {
      const account = known(input);
      if (account.confirmed) {
        throw new Refusal('InvalidParameterException', 'User is already confirmed.');
      }
      return codeDelivery(account.email);
    },
    InitiateAuth({ AuthFlow, AuthParameters }) {
      const parameters = asRecord(AuthParameters);
      if (AuthFlow === 'USER_PASSWORD_AUTH') return signIn(parameters);
      if (AuthFlow === 'REFRESH_TOKEN_AUTH' || AuthFlow === 'REFRESH_TOKEN') {
        return refresh(parameters.REFRESH_TOKEN);
      }
      throw new Refusal('InvalidParameterException', `${asText(AuthFlow)} is not enabled`);
    },
    GetTokensFromRefreshToken: ({ RefreshToken }) => refresh(RefreshToken),
    RevokeToken({ Token }) {
      const claims = readToken(asText(Token), 'refresh');
      const account = accounts.ofToken(asText(Token), 'refresh');
      // The claims give the `order` to record, the lookup gives the account whose session records
      // it. If either fails, nothing is recorded and the client still gets the empty answer.
      if (claims && account && account !== 'gone') account.session.revoked.add(claims.order);
      return {};
    },
    GlobalSignOut(input) {
      endRefreshTokens(ofAccessToken(input));
      return {};
    },
    ForgotPassword(input) {
      const { email, confirmed } = known(input);
      if (!confirmed) {
        throw new Refusal(
          'InvalidParameterException',
          'Cannot reset password for the user as there is no registered/verified email or phone_number',
        );
      }
      return codeDelivery(email);
    },
    ConfirmForgotPassword(input) {
      const account = known(input);
      // Both checks come before the write, so a refused request leaves the old password in force.
      checkCode(input);
      checkPassword(input.Password);
      account.password = asText(input.Password);
      return {};
    },
    ChangePassword(input) {
      const account = ofAccessToken(input);
      // Without the first test, an account whose password is undefined would match a request that
      // leaves out `PreviousPassword`.
      if (!account.password || account.password !== input.PreviousPassword) {
        throw new Refusal('NotAuthorizedException', 'Incorrect username or password.');
      }
      checkPassword(input.ProposedPassword);
      account.password = asText(input.ProposedPassword);
      return {};
    },
    GetUser(input) {
      const { sub, email } = ofAccessToken(input);
      const attributes = { sub, email, email_verified: 'true' };
      return {
        Username: sub,
        UserAttributes: Object.entries(attributes).map(([Name, Value]) => ({ Name, Value })),
      };
    },
    DeleteUser(input) {
      accounts.remove(ofAccessToken(input));
      return {};
    },
  };
}

/**
 * Shared by sign-in and refresh. When the flag is false, the spread adds nothing, so
 * `RefreshToken` is absent rather than undefined. `ExpiresIn` is the session's lifetime, which
 * `/sandbox/session` can change.
 */
function tokenAnswer(account: Account, withRefreshToken: boolean) {
  const { idToken, accessToken, refreshToken } = issueTokens(account);
  return {
    ChallengeParameters: {},
    AuthenticationResult: {
      AccessToken: accessToken,
      IdToken: idToken,
      ...(withRefreshToken && { RefreshToken: refreshToken }),
      ExpiresIn: account.session.lifetime,
      TokenType: 'Bearer',
    },
  };
}

function codeDelivery(email: string) {
  const [name = '', domain = ''] = email.split('@');
  return {
    CodeDeliveryDetails: {
      Destination: `${name.slice(0, 1)}***@${domain.slice(0, 1)}***`,
      DeliveryMedium: 'EMAIL',
      AttributeName: 'email',
    },
  };
}

/**
 * The comparisons are strict, so a code sent as a number counts as a mismatch.
 */
function checkCode({ ConfirmationCode }: JsonRecord) {
  if (ConfirmationCode === EXPIRED_CODE) {
    throw new Refusal(
      'ExpiredCodeException',
      'Invalid code provided, please request a code again.',
    );
  }
  if (ConfirmationCode !== CODE) {
    throw new Refusal(
      'CodeMismatchException',
      'Invalid verification code provided, please try again.',
    );
  }
}

/**
 * `Abcdefg1` just passes with eight characters; `abcdefg1` is refused for want of an upper-case
 * letter.
 */
function checkPassword(password: unknown) {
  const text = asText(password);
  if (text.length < 8 || ![/[a-z]/, /[A-Z]/, /\d/].every((kind) => kind.test(text))) {
    throw new Refusal(
      'InvalidPasswordException',
      'Password did not conform with policy: 8 characters with a lower-case letter, an upper-case letter and a digit',
    );
  }
}
