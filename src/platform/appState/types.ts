/**
 * Types for reading and following the app's state; `onChange` returns the function that
 * unsubscribes.
 */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStateName;
  onChange(listener: (state: AppStateName) => void): () => void;
}
