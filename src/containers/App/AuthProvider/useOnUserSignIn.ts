/*
 * Sends a like or a saved search that was kept in the store until the user had an account. The
 * effect runs again when the account or a pending action changes.
 */
import { useEffect } from 'react';

import { useCreateSavedSearchMutation } from '@/queries/savedSearches';
import { useLikeBoatMutation } from '@/queries/boats';
import { clearUserPendingActions } from '@/shared/slices/app';
import { useAppDispatch, useAppSelector, useHasAccount } from '@/store/hooks';

/** Does what a guest was asked to sign in for. */
export const useOnUserSignIn = (): void => {
  const dispatch = useAppDispatch();
  const hasAccount = useHasAccount();
  const { likeBoat, saveSearch } = useAppSelector(({ app }) => app.userPendingActions);
  const { mutate: like } = useLikeBoatMutation();
  const { mutate: save } = useCreateSavedSearchMutation();

  useEffect(() => {
    if (!hasAccount || !(likeBoat || saveSearch)) return;
    if (likeBoat) like(likeBoat);
    if (saveSearch) save(saveSearch);
    // Clearing both stops the next run at its first line; otherwise a later run would send them
    // again.
    dispatch(clearUserPendingActions());
  }, [dispatch, hasAccount, like, likeBoat, save, saveSearch]);
};
