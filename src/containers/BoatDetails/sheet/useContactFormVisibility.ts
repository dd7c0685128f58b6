import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { usePullableContent } from './PullableContentProvider';

/** The buttons at the screen's lower edge make room while the form in the sheet is in sight. */
export const useContactFormVisibility = () => {
  const { displayFooter, isOpenedHandle, scrollViewHeight, scrollViewRefContentY } =
    usePullableContent();
  const form = useSharedValue({ y: 0, height: 0 });

  useAnimatedReaction(
    () => {
      const { y, height } = form.get();
      const top = scrollViewRefContentY.get();
      const isInSight = height > 0 && y < top + scrollViewHeight.get() && y + height > top;
      return isOpenedHandle.get() && isInSight;
    },
    (isInSight, former) => {
      if (former !== null && isInSight !== former) displayFooter.set(!isInSight);
    },
  );

  return {
    onContactFormLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { y, height } = nativeEvent.layout;
      form.set({ y, height });
    },
  };
};
