export { initSettings, updateSettings } from './actions';
export * from './creators';
export { initialState, settings } from './reducer';
export type { SettingsSliceState } from './reducer';
