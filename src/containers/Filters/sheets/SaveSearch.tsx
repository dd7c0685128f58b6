import { useState } from 'react';

import { useCreateSavedSearchMutation, type NewSavedSearch } from '@/queries/savedSearches';
import { useOnce } from '@/shared/lib/useOnce';
import { promptGuestSignup, setUserPendingActions } from '@/shared/slices/app';
import { useAppDispatch, useAppSelector, useHasAccount } from '@/store/hooks';

import type { SavedSearchOptions } from './savedSearchOptions';
import { SaveSearchOverlay } from './SaveSearchOverlay';
import { useAnalytics } from './useSaveSearchAnalytics';

const MISSING_NAME_ERROR = 'Please name your search before saving it';

interface Props {
  queryOptions: SavedSearchOptions;
  onHide: () => void;
}

/** Saves a search under a name. A guest's search waits until there is an account. */
export const SaveSearch = ({ queryOptions, onHide }: Props) => {
  const dispatch = useAppDispatch();
  const hasAccount = useHasAccount();
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const { mutateAsync: create } = useCreateSavedSearchMutation();
  const { logSaveSearch } = useAnalytics({ queryOptions });
  const [message, setMessage] = useState('');
  const once = useOnce();

  const save = (search: NewSavedSearch) => {
    if (hasAccount) {
      // The user hears of a failure from the mutation.
      create(search).then(logSaveSearch, () => {});
    } else {
      dispatch(setUserPendingActions({ type: 'saveSearch', payload: search }));
      dispatch(promptGuestSignup(true));
    }
    onHide();
  };

  const executeSaveSearch = (name: string) => {
    if (name.trim() === '') return setMessage(MISSING_NAME_ERROR);
    setMessage('');
    once(() => save({ name, type: 'boats', search: queryOptions, bodyParams }));
  };

  return (
    <SaveSearchOverlay
      onSave={executeSaveSearch}
      onHide={onHide}
      errors={message !== ''}
      message={message}
    />
  );
};
