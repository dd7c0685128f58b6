/*
 * Shows a card with texts, free content and up to two buttons on a dimmed layer. Mounting it
 * starts the slide, and it cannot close itself: the buttons only call the owner's handlers, and
 * the owner has to stop drawing it. The slide moves a shared value, so its steps need no React
 * render.
 */
import { memo, useEffect, type ReactNode } from 'react';
import { Dimensions, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { legacyColors } from '@/theme';

import { Button } from '../buttons/Button';
import { Typography } from '../texts/Typography';

const SLIDE_MS = 100;
/**
 * Read once when the module loads; it only sets how far down the slide begins.
 */
const windowHeight = Dimensions.get('window').height;

/**
 * A button appears only if it has a text; a handler alone draws nothing.
 */
interface ModalButton {
  button?: string;
  onPress?: () => void;
}

interface Props {
  /**
   * Null or an empty text hides the line. Leaving the prop out shows the default text instead,
   * since defaults replace only undefined; the tagline works the same way.
   */
  title?: string | null;
  tagline?: string | null;
  children?: ReactNode;
  /** The right-hand button. */
  primary?: ModalButton;
  secondary?: ModalButton;
  testID?: string;
}

/** A card that slides up over its owner's view, for as long as the owner draws it. */
export const Modal = memo(function Modal({
  title = 'Title',
  tagline = 'Tagline',
  children,
  primary = {},
  secondary = {},
  testID,
}: Props) {
  const offset = useSharedValue(windowHeight);
  // The shared value stays the same object across renders, so the slide runs on mounting and not
  // again when the props change.
  useEffect(() => offset.set(withTiming(0, { duration: SLIDE_MS })), [offset]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // The slide is on the whole layer, so the dimmed background moves up together with the card.
  return (
    <Animated.View testID={testID} style={[styles.layer, slide]}>
      <View style={styles.card}>
        <ScrollView style={styles.scroller} bounces={false}>
          <View style={styles.texts}>
            {!!title && <Typography variant="headline">{title}</Typography>}
            {!!tagline && <Typography variant="tagline">{tagline}</Typography>}
          </View>
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          {!!secondary.button && (
            <Button
              variant="secondary"
              text={secondary.button}
              handlePress={secondary.onPress}
              style={styles.button}
            />
          )}
          {!!primary.button && (
            <Button
              variant="primary"
              text={primary.button}
              handlePress={primary.onPress}
              style={styles.button}
            />
          )}
        </View>
      </View>
    </Animated.View>
  );
});

/**
 * The layer fills the view it is drawn in, not the window, so the owner must place it in a view
 * that covers all that should be dimmed.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,.25)',
  },
  card: {
    width: '95%',
    maxHeight: '90%',
    paddingTop: 20,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: legacyColors.card,
    boxShadow: '2px 4px 16px rgba(0, 0, 0, 0.3)',
  },
  // A tall picture or a long text scrolls, so that the buttons always stay in reach.
  scroller: { flexGrow: 0, flexShrink: 1 },
  texts: { paddingHorizontal: 20 },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 24,
    paddingHorizontal: 16,
  },
  button: { minWidth: 80, minHeight: 48, paddingHorizontal: 16 },
});
