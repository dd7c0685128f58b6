/*
 * Animates a clipping window between zero and the measured height of its content. The content is
 * positioned absolutely, so it keeps its natural height while the window is still smaller.
 */
import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

const DURATION_MS = 300;

/** Slides its children open and shut, and draws none while it is shut. */
export const Collapsible = ({ open, children }: PropsWithChildren<{ open: boolean }>) => {
  const [height, setHeight] = useState(0);
  const [isClosing, setClosing] = useState(false);
  const [wasOpen, setWasOpen] = useState(open);
  // Set during rendering, so that the children are not dropped for a frame when closing starts.
  if (open !== wasOpen) {
    setWasOpen(open);
    setClosing(!open);
  }

  useEffect(() => {
    if (!isClosing) return undefined;
    // Keeps the children until the slide is over. Opening again earlier clears the timer, and the
    // height still held lets the window slide back.
    const timer = setTimeout(() => {
      setClosing(false);
      setHeight(0);
    }, DURATION_MS);
    return () => clearTimeout(timer);
  }, [isClosing]);

  return (
    <Animated.View style={[styles.window, { height: open ? height : 0 }]}>
      {(open || isClosing) && (
        <View
          style={styles.content}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          {children}
        </View>
      )}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  window: {
    overflow: 'hidden',
    transitionProperty: 'height',
    transitionDuration: DURATION_MS,
  },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
