import { showAlert } from '@/platform/alerts';
import { useDeleteSavedSearchMutation } from '@/queries/savedSearches';
import { ACTION_LABEL, ACTION_TYPE } from '@/utils/analytics';
import { reportListAction } from '@/utils/analytics/reportListAction';

/** Deletes a saved search if the user really wants it. `onDelete` runs when they do. */
export const useDeleteSavedSearch = (onDelete: () => void) => {
  const { mutate } = useDeleteSavedSearchMutation();

  return (id: string) =>
    showAlert(
      'Delete Saved Search?',
      'Are you sure you want to delete your saved search? This action is permanent and cannot be undone.',
      [
        {
          text: 'Cancel',
          style: 'cancel',
          onPress: () => reportListAction(ACTION_TYPE.CANCEL_DELETE_ACTION, ACTION_LABEL.CANCEL),
        },
        {
          text: 'Delete',
          style: 'destructive',
          onPress: () => {
            reportListAction(ACTION_TYPE.DELETE_SEARCH, ACTION_LABEL.DELETE);
            // The sheet would cover the toast of a failure.
            onDelete();
            mutate({ id });
          },
        },
      ],
    );
};
