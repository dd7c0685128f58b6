import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCreateSavedSearchMutation, type NewSavedSearch } from '@/queries/savedSearches';
import { Errors } from '@/shared/components/messages/Errors';
import { BottomTabOverlay } from '@/shared/components/sheets/BottomTabOverlay';
import { useOnce } from '@/shared/lib/useOnce';
import { promptGuestSignup, setUserPendingActions } from '@/shared/slices/app';
import { useAppDispatch, useAppSelector, useHasAccount } from '@/store/hooks';
import { spacing } from '@/theme';

import type { SavedSearchOptions } from './savedSearchOptions';
import { SearchNameInput } from './SearchNameInput';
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
  const [name, setName] = useState('');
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

  const handlePress = () => {
    if (name.trim() === '') return setMessage(MISSING_NAME_ERROR);
    setMessage('');
    once(() => save({ name, type: 'boats', search: queryOptions, bodyParams }));
  };

  return (
    <BottomTabOverlay
      headerTitle="Save My Search"
      onPressHeaderAction={onHide}
      applyButtonTitle="Save Search"
      onPressApply={handlePress}
    >
      <View testID="save_search_card" style={styles.card}>
        <Errors show={message !== ''} message={message} />
        <SearchNameInput
          id="Name"
          testID="name_input"
          value={name}
          onChangeText={setName}
          placeholder="Enter Search Name"
          autoFocus
          onSubmitEditing={handlePress}
          submitBehavior="submit"
        />
      </View>
    </BottomTabOverlay>
  );
};

const styles = StyleSheet.create({ card: { gap: spacing.sm, paddingHorizontal: spacing.md } });
