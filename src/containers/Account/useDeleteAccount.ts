/*
 * Gives a screen a confirmed account deletion and a flag to show while it runs.
 * handleDeleteAccount only opens the alert; its Delete button starts deleteAccount, which then
 * leaves the session or shows an error toast, depending on what the deletion returns.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { showToast, ToastTypes } from '@/lib/toast';
import { useOneAtATime } from '@/lib/useOneAtATime';
import { showAlert } from '@/platform/alerts';
import { useAppDispatch } from '@/store/hooks';
import { deleteUserAccount, leaveSession } from '@/store/session';
import { FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { disableDevice } from '@/utils/marketing';

/** Asks, deletes the account and leaves it. A refused deletion leaves everything as it is. */
export const useDeleteAccount = () => {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const [isDeleting, setIsDeleting] = useState(false);

  const deleteAccount = useOneAtATime(async () => {
    setIsDeleting(true);
    // A falsy result skips the clean-up and the leaving, so the user keeps the session.
    if (await dispatch(deleteUserAccount())) {
      sendEvent(FIREBASE_EVENTS.DELETE_ACCOUNT);
      disableDevice();
      await dispatch(leaveSession(queryClient));
    } else {
      showToast({
        type: ToastTypes.GENERIC_ERROR,
        text1: 'Unable to delete account. Please try again.',
      });
    }
    // Reached after a refusal too, so the screen can offer the deletion again.
    setIsDeleting(false);
  });

  // With cancelable false, a tap outside the alert does not dismiss it; one of the two buttons has
  // to answer.
  const handleDeleteAccount = () =>
    showAlert(
      'Delete Account',
      'Are you sure you want to delete your account? This action is permanent and cannot be undone.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Delete', style: 'destructive', onPress: () => void deleteAccount() },
      ],
      { cancelable: false },
    );
  return { isDeleting, handleDeleteAccount };
};
