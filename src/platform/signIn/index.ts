import { on, report } from './channel';
import { resumeFederatedSignIn } from './resumeFederatedSignIn';
import { service } from './service';
import { adoptTokens } from './tokenStorage';
import type { SignIn, SignInConfig } from './types';

let config: SignInConfig | undefined;

/** Configures the sign-in client on first use: it is large, and browsing does not need it. */
const running = () => {
  if (config) service.configure(config);
  config = undefined;
  return service;
};

export const signIn: SignIn = {
  configure: (next) => {
    config = next;
  },
  signUp: (...account) => running().signUp(...account),
  confirmSignUp: (...answer) => running().confirmSignUp(...answer),
  resendCode: (username) => running().resendCode(username),
  signIn: (...credentials) => running().signIn(...credentials),
  leave: () => {
    // A pending `config` means that the client was never started, so there is nothing to cancel.
    if (!config) service.leave();
  },
  federatedSignIn: (provider) => running().federatedSignIn(provider),
  forgotPassword: (username) => running().forgotPassword(username),
  forgotPasswordSubmit: (...answer) => running().forgotPasswordSubmit(...answer),
  changePassword: (...passwords) => running().changePassword(...passwords),
  globalSignOut: () => running().globalSignOut(),
  dropLocalSession: () => running().dropLocalSession(),
  currentUser: () => running().currentUser(),
  currentSession: () => running().currentSession(),
  resumeFederatedSignIn: (link) => {
    running();
    return resumeFederatedSignIn(link);
  },
  adoptTokens: (tokens) => {
    running();
    return adoptTokens(tokens);
  },
  on,
  report,
};

export type * from './types';
export {
  isNotAuthenticated,
  isOutdated,
  isRefusal,
  notAuthenticated,
  SignInError,
} from './SignInError';
