import { showToast, ToastTypes, type ToastRequest } from '@/lib/toast';

import { isOfFormerUser } from './HttpClient';

/** Tells the user that something failed. What a former user began says nothing to the present one. */
export const showFailure = (
  error: unknown,
  text1: string,
  more?: Omit<ToastRequest, 'type' | 'text1'>,
): void => {
  if (!isOfFormerUser(error)) showToast({ type: ToastTypes.GENERIC_ERROR, text1, ...more });
};
