import { createContext } from 'react';
import type { ScrollView } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

/** The page around, for what scrolls it while a finger holds something. */
export const ScrollArea = createContext<{
  ref: AnimatedRef<ScrollView>;
  offset: SharedValue<number>;
} | null>(null);
