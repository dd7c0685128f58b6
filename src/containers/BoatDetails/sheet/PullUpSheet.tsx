/*
 * Lays out a sheet at the lower edge of its parent, with a handle to press and a scroll view for
 * the children below it. State, gestures and the animated style come from `usePullUpSheet`; this
 * component attaches them to views. The outer detector carries the drag that moves the sheet, the
 * inner one the native scrolling, and both can follow the same finger. The sheet keeps its
 * expanded height throughout and is shifted down when collapsed, so its content needs no new
 * layout while it moves.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { AboveKeyboard } from '@/platform/keyboard';
import { legacyColors, semanticColors } from '@/theme';

import { FOOTER_HEIGHT, SHEET_INSET } from '../constants';
import { HANDLE_HEIGHT, usePullUpSheet } from './usePullUpSheet';

/** CSS `touch-action` (which drags a browser may scroll with); React Native's types lack it. */
const touchAction = (value: string) => ({ touchAction: value }) as ViewStyle;
/**
 * Lets the browser scroll only when the finger goes up. At the top of the content a finger going
 * down is thus left to the pan gesture, which pulls the sheet down.
 */
const ONLY_ONWARDS = touchAction('pan-x pan-down');
/**
 * Once the content is scrolled it can move either way, so the browser may take both directions.
 */
const BOTH_WAYS = touchAction('pan-x pan-y');

/**
 * The options are read off the hook's signature, so a new option there becomes a prop here.
 */
interface Props extends PropsWithChildren<Parameters<typeof usePullUpSheet>[0]> {
  /** Where the opened sheet begins in the window. */
  top: number;
}

/** A sheet that stands at one of two heights and follows the finger between them. */
export const PullUpSheet = ({ top, children, ...options }: Props) => {
  const { drag, scrolling, contentRef, sheetStyle, ...sheet } = usePullUpSheet(options);

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.sheet, { height: options.expandedHeight }, sheetStyle]}>
        <Pressable
          testID="boat_details_handle"
          role="button"
          accessibilityLabel="Boat Details"
          aria-expanded={sheet.isScrollable}
          disabled={!options.isEnabled}
          hitSlop={{ top: 12, bottom: 12 }}
          onPress={sheet.toggle}
          style={styles.handle}
        >
          <View style={styles.indicator} />
        </Pressable>
        <AboveKeyboard top={top} style={styles.body}>
          <GestureDetector gesture={scrolling}>
            <Animated.ScrollView
              ref={contentRef}
              testID="pullover_view"
              bounces={false}
              overScrollMode="never"
              nestedScrollEnabled
              keyboardShouldPersistTaps="handled"
              showsVerticalScrollIndicator={false}
              scrollEnabled={sheet.isScrollable}
              scrollEventThrottle={16}
              onScroll={sheet.handleScroll}
              contentContainerStyle={[
                styles.content,
                sheet.isContentAtTop ? ONLY_ONWARDS : BOTH_WAYS,
              ]}
            >
              {children}
            </Animated.ScrollView>
          </GestureDetector>
        </AboveKeyboard>
      </Animated.View>
    </GestureDetector>
  );
};

/**
 * The handle must keep `HANDLE_HEIGHT`, since the hook compares the touch with it to tell a drag
 * on the handle from one on the content. The bottom padding lets the last of the content scroll
 * clear of the footer.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: semanticColors.basic.surface.primary,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.18)',
  },
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1 },
  indicator: { width: 36, height: 4, borderRadius: 2, backgroundColor: legacyColors.border },
  content: { paddingHorizontal: SHEET_INSET, paddingBottom: FOOTER_HEIGHT },
});
