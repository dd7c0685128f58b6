import { createContext, useContext, useEffect, useEffectEvent } from 'react';

import type { BackHandler, Listen } from './handlers';

/** A modal captures the back key, so components inside one subscribe through this context. */
export const BackKeyWindow = createContext<Listen | null>(null);

export const makeUseBackKey =
  (onBackKey: Listen) =>
  (handler: BackHandler, active = true): void => {
    const press = useEffectEvent(handler);
    const listen = useContext(BackKeyWindow) ?? onBackKey;
    useEffect(() => (active ? listen(() => press()) : undefined), [active, listen]);
  };
