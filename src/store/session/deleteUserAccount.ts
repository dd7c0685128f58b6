import { API_ROUTES } from '@/constants/apiRoutes';
import { reportFailure } from '@/lib/reportFailure';
import { deleteUserAccountFailure, deleteUserAccountSuccess } from '@/store/slices/auth';
import { backendMessage, isGone } from '@/utils/http';

import type { AppThunk } from '../types';

/** Answers whether the backend has deleted the account. */
export const deleteUserAccount =
  (): AppThunk<Promise<boolean>> => async (dispatch, _getState, http) => {
    try {
      await http.delete(API_ROUTES.USER).catch((error: unknown) => {
        // An earlier deletion may have gone through, and only its answer got lost.
        if (!isGone(error)) throw error;
      });
      dispatch(deleteUserAccountSuccess());
      return true;
    } catch (error) {
      reportFailure(`Unable to delete user account ${error}`, error);
      dispatch(deleteUserAccountFailure(backendMessage(error) ?? 'Unable delete the user'));
      return false;
    }
  };
