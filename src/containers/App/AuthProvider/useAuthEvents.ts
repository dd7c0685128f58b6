/*
 * Holds the message for a failed sign-in and a type that finds an event's payload by the event's
 * name.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { signIn as service } from '@/platform/signIn';
import type { SignInEvent } from '@/platform/signIn';
import {
  authFailure,
  forgotPasswordSubmitSuccess,
  forgotPasswordSuccess,
  onPromptAuthExpiration,
  saveUser,
  signUpUser,
} from '@/shared/slices/auth';
import { useAppDispatch } from '@/store/hooks';
import {
  deleteUserAccount,
  getProvider,
  getUserInfo,
  getUserProfile,
  handleTokenRefresh,
  leaveSession,
  signInUser,
} from '@/store/session';
import type { AppDispatch } from '@/store/types';
import { disableDevice } from '@/utils/marketing';

const REFUSED = 'We had trouble logging you in. Please verify your credentials and try again.';

/**
 * Extract picks the union member whose event field matches the given name, so Data<'signIn'> is
 * the data that a signIn event carries.
 */
type Data<Event extends SignInEvent['event']> = Extract<SignInEvent, { event: Event }>['data'];
