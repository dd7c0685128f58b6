import { lazy, Suspense, type ComponentType, type PropsWithChildren } from 'react';

/** A screen whose code runs only when the user first comes to it. */
export const lazyScreen = <Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
) => lazy(async () => ({ default: (await load())[name] }));

export const ScreenSuspense = ({ children }: PropsWithChildren) => <Suspense>{children}</Suspense>;
