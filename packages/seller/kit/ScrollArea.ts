import { createContext } from 'react';
import type { HostInstance, ScrollView } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

/** The page around, for what scrolls it. */
export const ScrollArea = createContext<{
  ref: AnimatedRef<ScrollView>;
  offset: SharedValue<number>;
  /** Scrolls until the view stands at the top. */
  reveal: (view: HostInstance | null) => void;
} | null>(null);
