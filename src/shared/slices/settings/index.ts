export * from './creators';
export { initialState, settings } from './reducer';
export type { SettingsSliceState } from './reducer';
