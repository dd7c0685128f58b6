import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';

import { usePullableContent } from './PullableContentProvider';

/** The buttons at the screen's lower edge make room while the form in the sheet is in sight. */
export const useContactFormVisibility = () => {
  const { displayFooter, isOpenedHandle, scrollViewHeight, scrollViewRefContentY } =
    usePullableContent();
  // The form's top, taken from the height above it: in a browser `onLayout` misses pure moves.
  const y = useSharedValue(0);
  const height = useSharedValue(0);

  useAnimatedReaction(
    () => {
      const top = scrollViewRefContentY.get() - y.get();
      const isInSight = height.get() > 0 && top + scrollViewHeight.get() > 0 && top < height.get();
      return isOpenedHandle.get() && isInSight;
    },
    (isInSight, former) => {
      if (former !== null && isInSight !== former) displayFooter.set(!isInSight);
    },
  );

  return {
    /** `onLayout` for the view that wraps everything above the form. */
    onLayoutAboveForm: ({ nativeEvent }: LayoutChangeEvent) => y.set(nativeEvent.layout.height),
    onContactFormLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      height.set(nativeEvent.layout.height),
  };
};
