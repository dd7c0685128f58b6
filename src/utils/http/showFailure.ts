import { showToast, ToastTypes, type ToastRequest } from '@/lib/toast';

import { isOfFormerUser } from './HttpClient';

/** Shows an error toast, unless the failed request belonged to a session that has ended. */
export const showFailure = (
  error: unknown,
  text1: string,
  more?: Omit<ToastRequest, 'type' | 'text1'>,
): void => {
  if (!isOfFormerUser(error)) showToast({ type: ToastTypes.GENERIC_ERROR, text1, ...more });
};
