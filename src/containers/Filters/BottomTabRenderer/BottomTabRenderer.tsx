/*
 * Presents one bottom sheet at a time, chosen by showBottomTab, and renders nothing without one.
 * Content closes the sheet by dismissing it; onHide follows only from the sheet's own close event,
 * so the caller clears its state after that.
 */
import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';

import { BottomTabSheet, type BottomTabSheetRef } from '@/shared/components/BottomTabSheet';
import { getBottomTabTitle } from '@/utils/boatListing/resultsPage';
import { BOTTOM_TAB_TYPE } from '@/utils/search/chipIds';

import { SheetContent } from './SheetContent';
import type { BottomTabRendererProps } from './types';

/** Shows the bottom sheet that its caller names. */
export const BottomTabRenderer = memo(function BottomTabRenderer({
  showBottomTab,
  onHide,
  ...content
}: BottomTabRendererProps) {
  const sheet = useRef<BottomTabSheetRef>(null);
  // Rendering the sheet does not open it; it has to be presented through the ref. The key remounts
  // it for another kind, so the new instance is presented too.
  useLayoutEffect(() => {
    if (showBottomTab) sheet.current?.present();
  }, [showBottomTab]);

  const close = useCallback(() => {
    Keyboard.dismiss();
    sheet.current?.dismiss();
  }, []);
  const handleClosed = useCallback(() => {
    Keyboard.dismiss();
    onHide();
  }, [onHide]);

  if (!showBottomTab) return null;
  return (
    <BottomTabSheet
      key={showBottomTab}
      ref={sheet}
      title={getBottomTabTitle(showBottomTab)}
      onBottomSheetClose={handleClosed}
      scrollEnabled={showBottomTab === BOTTOM_TAB_TYPE.SORT}
    >
      <SheetContent {...content} kind={showBottomTab} close={close} />
    </BottomTabSheet>
  );
});
