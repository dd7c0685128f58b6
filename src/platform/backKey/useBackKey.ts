import { useEffect, useEffectEvent } from 'react';

import type { BackHandler } from './handlers';

export const makeUseBackKey =
  (onBackKey: (handler: BackHandler) => () => void) =>
  (handler: BackHandler, active = true): void => {
    const press = useEffectEvent(handler);
    useEffect(() => (active ? onBackKey(() => press()) : undefined), [active]);
  };
