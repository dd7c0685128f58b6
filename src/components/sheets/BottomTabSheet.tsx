/*
 * Joins the platform's sheet with a scroll view, a header and a footer. The children reach two
 * setters through context; what they set is held in state here and drawn on the next render, with
 * the title prop as the fallback. Owners open and close the sheet through the ref, and a flag
 * limits each opening to one report of its closing, whichever way it closes.
 */
import {
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ComponentRef,
  type PropsWithChildren,
  type ReactElement,
  type Ref,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { legacyColors } from '@/theme';

import type { BottomTabSheetRef } from './bottomTabSheetTypes';
import { PlatformSheet } from './PlatformSheet';
import { FooterContext, HeaderContext, type BottomSheetHeaderConfig } from './sheetContexts';
import { SheetHeader } from './SheetHeader';

const LEAST_BOTTOM_INSET = 16;

interface BottomTabSheetProps extends PropsWithChildren {
  ref?: Ref<BottomTabSheetRef>;
  title?: string;
  /** Runs once when the sheet has closed, or at once when its header's cross is pressed. */
  onBottomSheetClose: () => void;
  scrollEnabled?: boolean;
  /** The most points that the sheet takes of the screen's height. */
  maxDynamicContentSize?: number;
}

/** The modal sheet: as high as its content, which sets the header and footer itself. */
export const BottomTabSheet = ({
  ref,
  title,
  onBottomSheetClose,
  scrollEnabled = true,
  maxDynamicContentSize,
  children,
}: BottomTabSheetProps) => {
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<BottomTabSheetRef>(null);
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref and not state, because a change must count at once for the next call and nothing drawn
  // depends on it.
  const isOpen = useRef(false);
  const [header, setHeaderConfig] = useState<BottomSheetHeaderConfig>();
  const [footer, setFooterContent] = useState<ReactElement | null>(null);
  // The context values stay the same objects, so storing a header or footer does not make the
  // content that reads them render again.
  const headerChannel = useMemo(() => ({ setHeaderConfig }), []);
  const footerChannel = useMemo(() => ({ setFooterContent }), []);

  useImperativeHandle(
    ref,
    () => ({
      present: () => {
        // Needed at each opening: handleClosed clears the flag, and while it is cleared no closing
        // is reported.
        isOpen.current = true;
        sheet.current?.present();
      },
      // Leaves the flag set, so the owner hears of the closing only when the platform's sheet
      // reports it.
      dismiss: () => sheet.current?.dismiss(),
    }),
    [],
  );

  // After a press on the cross this runs twice, first from the press and then from the platform's
  // sheet; the second call finds the flag cleared and stops.
  const handleClosed = useCallback(() => {
    if (!isOpen.current) return;
    isOpen.current = false;
    onBottomSheetClose();
  }, [onBottomSheetClose]);

  // Used only while the content sets no header action. The owner is told before the sheet starts
  // to move.
  const handlePressClose = () => {
    handleClosed();
    sheet.current?.dismiss();
  };

  // An inset of 34 stays 34, and 0 becomes 16. The space goes below the footer if there is one,
  // otherwise below the scrolled content, so it is never added twice.
  const end = { paddingBottom: bottom || LEAST_BOTTOM_INSET };

  return (
    <PlatformSheet
      ref={sheet}
      title={header?.title || title}
      maxHeight={maxDynamicContentSize}
      scrollView={scrollView}
      footer={footer ? <View style={[styles.footer, end]}>{footer}</View> : undefined}
      onClosed={handleClosed}
    >
      <GestureHandlerRootView style={styles.content}>
        <View testID="bottom_sheet_modal" style={styles.content}>
          <ScrollView
            ref={scrollView}
            testID="bottom_sheet_scrollview"
            keyboardShouldPersistTaps="always"
            scrollEnabled={scrollEnabled}
            bounces={scrollEnabled}
            contentContainerStyle={footer ? styles.aboveFooter : end}
          >
            <SheetHeader
              title={header?.title || title}
              buttonTitle={header?.buttonTitle}
              handleClose={header?.onAction ?? handlePressClose}
              headerStyle={header?.style}
              headerTitleTextStyle={header?.titleStyle}
            />
            <HeaderContext.Provider value={headerChannel}>
              <FooterContext.Provider value={footerChannel}>{children}</FooterContext.Provider>
            </HeaderContext.Provider>
          </ScrollView>
        </View>
      </GestureHandlerRootView>
    </PlatformSheet>
  );
};

const styles = StyleSheet.create({
  content: { flexShrink: 1 },
  aboveFooter: { paddingBottom: 16 },
  // The line tells that a long list goes on below.
  footer: {
    borderTopWidth: 1,
    borderTopColor: legacyColors.color.gray1,
    backgroundColor: legacyColors.card,
  },
});
