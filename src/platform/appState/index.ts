import { AppState as Toolkit } from 'react-native';

import type { AppState, AppStateName } from './types';

const named = (state: string | null | undefined): AppStateName =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const appState: AppState = {
  current: () => named(Toolkit.currentState),
  onChange: (listener) => {
    const subscription = Toolkit.addEventListener('change', (state) => listener(named(state)));
    return () => subscription.remove();
  },
};
export type * from './types';
