export { ACTION_TYPES, AUTH_EVENT } from './actionTypes';
export * from './creators';
export { auth, initialState } from './reducer';
export type { AuthSliceState, AuthUser, AuthUserRecord } from './types';
