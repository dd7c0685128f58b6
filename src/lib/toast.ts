export const ToastTypes = {
  GENERIC_SUCCESS: 'GENERIC_SUCCESS',
  GENERIC_INFO: 'GENERIC_INFO',
  GENERIC_ERROR: 'GENERIC_ERROR',
} as const;

export type ToastType = keyof typeof ToastTypes;

export const TOAST_MESSAGES = {
  DEALER: {
    SUCCESS: 'Success! The seller will contact you soon',
    ERROR: 'Error contacting dealer. Please try again.',
  },
  FSBO: 'Success! Someone will contact you soon.',
  PROFILE: {
    SUCCESS: 'Successfully Updated Your Profile Info.',
    ERROR: 'Error Updating your Profile Info.',
  },
  SIGN_IN_REFUSED: 'We had trouble logging you in. Please verify your credentials and try again.',
  SIGN_IN_NOT_KEPT: 'Your phone could not save the sign-in. Please try again.',
  PASSWORD_CHANGED: 'Password changed. Please sign in.',
  SUCCESSFULLY_VERIFIED_SIGNED_IN: 'You have been successfully signed in.',
  FINANCE: {
    SUCCESS: 'Success! We will Contact You Shortly.',
    ERROR: 'Error submitting Financing Application.',
  },
  LISTING: { SUCCESS: 'Listing updated successfully.', ERROR: 'Error updating listing.' },
  NO_SEARCH_RESULTS: 'Try expanding your search criteria to generate more results.',
} as const;

export interface ToastRequest {
  type: ToastType;
  text1?: string;
  text2?: string;
  /** "bottom" unless given. */
  position?: 'top' | 'bottom';
  /** Distance from the top edge, for the position "top". */
  topOffset?: number;
}

export interface Toast extends ToastRequest {
  id: number;
}

let waiting: readonly Toast[] = [];
let lastId = 0;
const watchers = new Set<() => void>();

const replace = (toasts: readonly Toast[]) => {
  waiting = toasts;
  for (const watcher of [...watchers]) watcher();
};

const isSame = (one: ToastRequest, other: ToastRequest) =>
  one.type === other.type && one.text1 === other.text1 && one.text2 === other.text2;

const remove = (id: number) => replace(waiting.filter((toast) => toast.id !== id));

/**
 * Queues a toast. An identical one in the queue is replaced, not duplicated. Returns a function
 * that removes the toast.
 */
export const showToast = (request: ToastRequest): (() => void) => {
  const toast = { ...request, id: ++lastId };
  const isWaiting = waiting.some((other) => isSame(other, toast));
  replace(
    isWaiting
      ? waiting.map((other) => (isSame(other, toast) ? toast : other))
      : [...waiting, toast],
  );
  return () => remove(toast.id);
};

/** The notices for the toast host: it draws the first and removes it when it was read. */
export const toastQueue = {
  first: (): Toast | undefined => waiting[0],
  remove,
  watch: (watcher: () => void) => {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
    };
  },
};
