import { showAlert } from '@/platform/alerts';
import { useDeleteSavedSearchMutation } from '@/queries/savedSearches';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  logModalAction,
  SITE_SECTION,
  SITE_SUBSECTION,
} from '@/utils/analytics';

const report = (type: string, label: string) => {
  logModalAction({
    type,
    label,
    site_section: SITE_SECTION.MY_BOATS,
    site_subsection: SITE_SUBSECTION.SAVED_SEARCH_LIST,
  }).catch(() => {});
};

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
          onPress: () => report(ACTION_TYPE.CANCEL_DELETE_ACTION, ACTION_LABEL.CANCEL),
        },
        {
          text: 'Delete',
          style: 'destructive',
          onPress: () => {
            report(ACTION_TYPE.DELETE_SEARCH, ACTION_LABEL.DELETE);
            // The sheet would cover the toast of a failure.
            onDelete();
            mutate({ id });
          },
        },
      ],
    );
};
