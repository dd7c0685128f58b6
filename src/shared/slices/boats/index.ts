export * from './constants';
export * from './creators';
export { boats, initialState } from './reducer';
export type { BoatsSliceState, PopupMessage } from './types';
