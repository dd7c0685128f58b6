/*
 * Draws one toast at the top or bottom of its area, clear of the screen's insets, and removes it
 * from `toastQueue` when pressed. The toast's type picks the component and test ID from
 * `messages`. Removal after a time is the work of `ToastWithConfig`, which mounts this card.
 */
import { useContext } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeInUp, FadeOut } from 'react-native-reanimated';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { toastQueue, type Toast } from '@/lib/toast';

import { messages } from './genericMessages';

const SLIDE_MS = 200;

/** In its own file, so that the animation library is not loaded before the first toast. */
export const ToastCard = ({ toast }: { toast: Toast }) => {
  // The host may be mounted outside the provider of the insets.
  const insets = useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets;
  const { Message, testID } = messages[toast.type];
  // Anything but 'top' goes to the bottom. With insets of 47 and 34 the padding is 47 + 12 = 59 at
  // the top, unless `topOffset` is set, and 34 + 60 = 94 at the bottom.
  const isAtTop = toast.position === 'top';

  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.frame,
        isAtTop
          ? { paddingTop: toast.topOffset ?? (insets?.top ?? 0) + 12 }
          : [styles.bottom, { paddingBottom: (insets?.bottom ?? 0) + 60 }],
      ]}
    >
      <Animated.View
        entering={(isAtTop ? FadeInUp : FadeInDown).duration(SLIDE_MS)}
        exiting={FadeOut.duration(SLIDE_MS)}
      >
        <Pressable accessible={false} onPress={() => toastQueue.remove(toast.id)}>
          <Message testID={testID} message={toast.text1 ?? ''} />
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, paddingHorizontal: 12 },
  bottom: { justifyContent: 'flex-end' },
});
