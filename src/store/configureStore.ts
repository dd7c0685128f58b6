/*
 * Creates the Redux store from the root reducer and a partial initial state. Thunks get the HTTP
 * client as their third argument, so they need not import it, and tests can pass a client of their
 * own.
 */
import { configureStore as createStore } from '@reduxjs/toolkit';

import { BUILD_TYPE, buildType } from '@/constants/platform';
import type { HttpClient } from '@/utils/http';

import { crashReportMiddleware } from './crashReportMiddleware';
import { rootReducer } from './reducer';
import type { RootState } from './reducer';

/** The asynchronous actions of the store receive the HTTP client. */
export const configureStore = (initialState: Partial<RootState>, http: HttpClient) =>
  createStore({
    reducer: rootReducer,
    preloadedState: initialState,
    middleware: (getDefaultMiddleware) => {
      const asynchronousActions = getDefaultMiddleware({
        thunk: { extraArgument: http },
        immutableCheck: false,
        serializableCheck: false,
        actionCreatorCheck: false,
      });
      // Prepended so that it wraps the thunk middleware; placed after it, it would not see what a
      // thunk throws, as thunks are not passed on.
      return buildType === BUILD_TYPE.PRODUCTION
        ? asynchronousActions.prepend(crashReportMiddleware)
        : asynchronousActions;
    },
  });
