import { useMemo, type PropsWithChildren } from 'react';
import { Keyboard } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useAppSelector } from '@/store/hooks';

import { PullableContentContext } from '../context';

export const PullableContentProvider = ({ children }: PropsWithChildren) => {
  const isOpenedHandle = useSharedValue(false);
  const isMovingHandle = useSharedValue(false);
  const displayFooter = useSharedValue(true);
  const scrollViewRefContentY = useSharedValue(0);
  // The guest who is asked to sign in may be typing.
  const isPromptedToSignUp = useAppSelector(({ app }) => app.promptSignUp);

  const content = useMemo(
    () => ({
      isOpenedHandle,
      isMovingHandle,
      displayFooter,
      scrollViewRefContentY,
      onChangeOpenHandle: (opened: boolean) => {
        isOpenedHandle.set(opened);
        if (!opened && !isPromptedToSignUp) Keyboard.dismiss();
      },
      onChangeScrollViewContentOffset: (y: number) => scrollViewRefContentY.set(y),
    }),
    [isOpenedHandle, isMovingHandle, displayFooter, scrollViewRefContentY, isPromptedToSignUp],
  );

  return <PullableContentContext value={content}>{children}</PullableContentContext>;
};
