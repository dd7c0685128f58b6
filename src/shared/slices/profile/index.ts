export * from './constants';
export * from './creators';
export { initialState, profile } from './reducer';
export type { ProfileSliceState, UserProfile } from './reducer';
