import { useIsFocused } from '@react-navigation/native';
import { lazy, Suspense, useState, type ComponentType, type PropsWithChildren } from 'react';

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

const OnceVisited = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused();
  const [isVisited, setIsVisited] = useState(isFocused);
  if (isFocused && !isVisited) setIsVisited(true);
  return isVisited && children;
};

/** Mounts a tab on first focus, so that its requests do not slow down a deep-linked page. */
export const TabFrame = ({ children }: PropsWithChildren) => (
  <ScreenFrame>
    <OnceVisited>{children}</OnceVisited>
  </ScreenFrame>
);
