import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';

import { deviceInfo } from '@/platform/deviceInfo';
import { BottomTabSheet } from '@/shared/components/sheets/BottomTabSheet';
import type { BottomTabSheetRef } from '@/shared/components/sheets/bottomTabSheetTypes';
import { getBottomTabTitle } from '@/utils/resultsPage';

import type { BottomTabRendererProps } from './bottomTabTypes';
import { getSaveSearchMaxDynamicContentSize } from './saveSearchHeight';
import { SheetContent } from './SheetContent';

/** Shows the bottom sheet that its caller names. */
export const BottomTabRenderer = memo(function BottomTabRenderer({
  showBottomTab,
  onHide,
  ...content
}: BottomTabRendererProps) {
  const sheet = useRef<BottomTabSheetRef>(null);
  const { height } = useWindowDimensions();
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
      maxDynamicContentSize={getSaveSearchMaxDynamicContentSize(
        showBottomTab,
        deviceInfo.apiLevel,
        height,
      )}
    >
      <SheetContent {...content} kind={showBottomTab} close={close} />
    </BottomTabSheet>
  );
});
