import { lazy, Suspense, type ComponentType, type PropsWithChildren } from 'react';

import { ErrorBoundary } from './ErrorBoundary';

/** A screen whose code runs only when the user first comes to it. */
export const lazyScreen = <Name extends string>(
  name: Name,
  load: () => Promise<Record<Name, ComponentType>>,
) => lazy(async () => ({ default: (await load())[name] }));

/** Around every screen: one that fails leaves the others as they are. */
export const ScreenFrame = ({ children }: PropsWithChildren) => (
  <ErrorBoundary>
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
);
