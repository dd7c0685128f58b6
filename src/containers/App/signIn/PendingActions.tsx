import { useEffect } from 'react';

import { useLikeBoatMutation } from '@/queries/boats';
import { useCreateSavedSearchMutation } from '@/queries/savedSearches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clearUserPendingActions } from '@/store/slices/app';

/** Runs the like or save that a guest tried before signing in. Mounted only for an account. */
export const PendingActions = () => {
  const dispatch = useAppDispatch();
  const { likeBoat, saveSearch } = useAppSelector(({ app }) => app.userPendingActions);
  const { mutate: like } = useLikeBoatMutation(likeBoat?.id);
  const { mutate: save } = useCreateSavedSearchMutation();

  useEffect(() => {
    if (!likeBoat && !saveSearch) return;
    if (likeBoat) like(likeBoat);
    if (saveSearch) save(saveSearch);
    dispatch(clearUserPendingActions());
  }, [dispatch, like, likeBoat, save, saveSearch]);

  return null;
};
