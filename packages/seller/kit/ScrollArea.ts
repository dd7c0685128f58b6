import { createContext } from 'react';
import type { HostInstance, ScrollView } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

/** The enclosing scroll view, for children that need to scroll it. */
export const ScrollArea = createContext<{
  ref: AnimatedRef<ScrollView>;
  offset: SharedValue<number>;
  /** Scrolls until the view stands at the top. */
  reveal: (view: HostInstance | null) => void;
} | null>(null);
