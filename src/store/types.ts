import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

import type { HttpClient } from '@/utils/http';

import type { RootState } from './reducer';

export type { RootState };

/** An asynchronous store action: it receives dispatch, the state's getter and the HTTP client. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, HttpClient, UnknownAction>;
export type AppDispatch = ThunkDispatch<RootState, HttpClient, UnknownAction>;
