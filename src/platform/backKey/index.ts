/*
 * Subscribes handlers to Android's back key, from plain code or from a component. React Native
 * asks the latest handler first and stops at true.
 */
import { BackHandler as Toolkit } from 'react-native';

import type { BackHandler } from './handlers';
import { makeUseBackKey } from './useBackKey';

export { makeBackKey } from './handlers';
export { BackKeyWindow } from './useBackKey';

export const onBackKey = (handler: BackHandler) => {
  const subscription = Toolkit.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};

export const useBackKey = makeUseBackKey(onBackKey);
