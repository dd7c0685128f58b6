/*
 * Asks for a name and saves a search under it. `handlePress` checks the name and builds the
 * record, and `save` decides where it goes. With an account it is sent through the mutation;
 * without one it is kept in the store as a pending action and the sign-up prompt is opened. Both
 * paths end by hiding the sheet, while a failed mutation keeps it open with a message.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Errors } from '@/components/messages/Errors';
import { useNotificationPrompt } from '@/components/messages/useNotificationPrompt';
import { BottomTabOverlay } from '@/components/sheets/BottomTabOverlay';
import { useCreateSavedSearchMutation, type NewSavedSearch } from '@/queries/savedSearches';
import { useAppDispatch, useAppSelector, useHasAccount } from '@/store/hooks';
import { promptGuestSignup, setUserPendingActions } from '@/store/slices/app';
import { spacing } from '@/theme';
import type { SearchBodyParams } from '@/utils/search/bodyParams';

import type { SavedSearchOptions } from './savedSearchOptions';
import { SearchNameInput } from './SearchNameInput';
import { useSaveSearchAnalytics } from './useSaveSearchAnalytics';

const MISSING_NAME_ERROR = 'Please name your search before saving it';
const FAILED_ERROR = 'Your search is not saved yet. Please try again.';

interface Props {
  queryOptions: SavedSearchOptions;
  /** Defaults to the body parameters of the current search in the store. */
  bodyParams?: SearchBodyParams;
  onHide: () => void;
}

/** Saves a search under a name. A guest's search waits until there is an account. */
export const SaveSearch = ({ queryOptions, bodyParams, onHide }: Props) => {
  const dispatch = useAppDispatch();
  const hasAccount = useHasAccount();
  // The fallback for callers that pass no `bodyParams`.
  const currentBodyParams = useAppSelector(({ search }) => search.bodyParams);
  const { mutateAsync: create, isPending } = useCreateSavedSearchMutation();
  const { logSaveSearch } = useSaveSearchAnalytics({ queryOptions });
  const promptForNotifications = useNotificationPrompt('search_save');
  const [name, setName] = useState('');
  const [message, setMessage] = useState('');

  /** Reset only on failure: after a save, the closing sheet could still be pressed again. */
  const isUnderWay = useRef(false);

  /** The sheet stays until the search is saved, so that a failure leaves the name. */
  const save = async (search: NewSavedSearch) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    if (hasAccount) {
      try {
        await create(search);
      } catch {
        // Without this, the guard would swallow the retry that the message asks for.
        isUnderWay.current = false;
        setMessage(FAILED_ERROR);
        return;
      }
      // Reached only after the mutation has succeeded, so failed attempts and guests' searches are
      // not logged here.
      logSaveSearch();
      // Not awaited, so the sheet is hidden without waiting for the prompt to finish.
      void promptForNotifications();
    } else {
      // The pending action carries the same record that the mutation would have received, and it
      // is in the store before the prompt is requested.
      dispatch(setUserPendingActions({ type: 'saveSearch', payload: search }));
      dispatch(promptGuestSignup(true));
    }
    onHide();
  };

  const handlePress = () => {
    // Trimming serves the check alone: a name of nothing but spaces is refused, while " Bay " is
    // saved with its spaces.
    if (name.trim() === '') return setMessage(MISSING_NAME_ERROR);
    // Removes the message of an earlier attempt while the new one runs.
    setMessage('');
    void save({
      name,
      type: 'boats',
      search: queryOptions,
      bodyParams: bodyParams ?? currentBodyParams,
    });
  };

  return (
    <BottomTabOverlay
      headerTitle="Save My Search"
      onPressHeaderAction={onHide}
      applyButtonTitle="Save Search"
      onPressApply={handlePress}
      isApplying={isPending}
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
