import { createReducer } from './createReducer';
import { IDLE } from './status';

export const initialState = IDLE;

/** The profile form follows its own request: no action changes this record. */
export const profileForm = createReducer(initialState, {});
