import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { HTTP_STATUS } from '@/shared/constants/http';
import { deleteUserAccountFailure, deleteUserAccountSuccess } from '@/shared/slices/auth';
import { backendMessage, HttpClientError } from '@/utils/http';

import type { AppThunk } from '../types';

import { reportFailure } from './reportFailure';

/** An earlier deletion went through, and its answer got lost. */
const isDeleted = (error: unknown) =>
  error instanceof HttpClientError && error.response?.status === HTTP_STATUS.NOT_FOUND;

/** Answers whether the backend has deleted the account. */
export const deleteUserAccount =
  (): AppThunk<Promise<boolean>> => async (dispatch, _getState, http) => {
    try {
      await http.delete(API_ROUTES.USER).catch((error: unknown) => {
        if (!isDeleted(error)) throw error;
      });
      dispatch(deleteUserAccountSuccess());
      return true;
    } catch (error) {
      reportFailure('Unable to delete user account', error);
      dispatch(deleteUserAccountFailure(backendMessage(error) ?? 'Unable delete the user'));
      return false;
    }
  };
