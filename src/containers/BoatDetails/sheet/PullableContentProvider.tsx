import { createContext, use, useMemo, type PropsWithChildren } from 'react';
import Animated, {
  useAnimatedRef,
  useSharedValue,
  type AnimatedRef,
  type SharedValue,
} from 'react-native-reanimated';

import { dismissKeyboard } from '@/platform/keyboard';
import { useAppSelector } from '@/store/hooks';

/** What sheet, body, footer and gallery of one screen tell each other. */
interface PullableContent {
  isOpenedHandle: SharedValue<boolean>;
  isMovingHandle: SharedValue<boolean>;
  displayFooter: SharedValue<boolean>;
  /** Scrolls the body. */
  bodyRef: AnimatedRef<Animated.ScrollView>;
  /** How far the body is scrolled. */
  scrollViewRefContentY: SharedValue<number>;
  /** How much of the body is in sight, from its first scroll on. */
  scrollViewHeight: SharedValue<number>;
  onChangeOpenHandle: (opened: boolean) => void;
  onChangeScrollViewContentOffset: (y: number) => void;
}

const PullableContentContext = createContext<PullableContent | null>(null);

export const usePullableContent = (): PullableContent => {
  const content = use(PullableContentContext);
  if (!content) {
    throw new Error('usePullableContent must be used within a PullableContentProvider');
  }
  return content;
};

export const PullableContentProvider = ({ children }: PropsWithChildren) => {
  const isOpenedHandle = useSharedValue(false);
  const isMovingHandle = useSharedValue(false);
  const displayFooter = useSharedValue(true);
  const bodyRef = useAnimatedRef<Animated.ScrollView>();
  const scrollViewRefContentY = useSharedValue(0);
  const scrollViewHeight = useSharedValue(0);
  // Collapsing the sheet must not dismiss the keyboard while a guest types in the sign-in prompt.
  const isPromptedToSignUp = useAppSelector(({ app }) => app.promptSignUp);

  const content = useMemo(
    () => ({
      isOpenedHandle,
      isMovingHandle,
      displayFooter,
      bodyRef,
      scrollViewRefContentY,
      scrollViewHeight,
      onChangeOpenHandle: (opened: boolean) => {
        isOpenedHandle.set(opened);
        if (!opened && !isPromptedToSignUp) dismissKeyboard();
      },
      onChangeScrollViewContentOffset: (y: number) => scrollViewRefContentY.set(y),
    }),
    [
      isOpenedHandle,
      isMovingHandle,
      displayFooter,
      bodyRef,
      scrollViewRefContentY,
      scrollViewHeight,
      isPromptedToSignUp,
    ],
  );

  return <PullableContentContext value={content}>{children}</PullableContentContext>;
};
