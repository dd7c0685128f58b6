/*
 * Shows one bottom sheet at a time, chosen by showBottomTab. Naming a sheet mounts and presents
 * it. When its content calls close, the sheet is dismissed, and its close callback then tells the
 * parent through onHide. The parent is expected to clear showBottomTab there, which unmounts the
 * sheet.
 */
import { memo, useCallback, useLayoutEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';

import { BottomTabSheet } from '@/components/sheets/BottomTabSheet';
import type { BottomTabSheetRef } from '@/components/sheets/bottomTabSheetTypes';
import { deviceInfo } from '@/platform/deviceInfo';
import { dismissKeyboard } from '@/platform/keyboard';
import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

import type { BottomTabRendererProps } from './bottomTabTypes';
import { SheetContent } from './SheetContent';

const BOTTOM_TAB_TITLES: Partial<Record<BottomTabType, string>> = {
  [BOTTOM_TAB_TYPE.SORT]: 'Sort By',
  [BOTTOM_TAB_TYPE.SAVE_SEARCH]: 'Save My Search',
  [BOTTOM_TAB_TYPE.LOCATION]: 'Location',
  [BOTTOM_TAB_TYPE.LENGTH]: 'Length',
  [BOTTOM_TAB_TYPE.CONDITION]: 'Condition',
  [BOTTOM_TAB_TYPE.PRICE]: 'Price Range',
  [BOTTOM_TAB_TYPE.YEAR]: 'Year',
  [BOTTOM_TAB_TYPE.SELLER_TYPE]: 'Seller Type',
};

/**
 * A kind without an entry gets an empty title, as the table is partial.
 */
const getBottomTabTitle = (sheet?: BottomTabType) => (sheet && BOTTOM_TAB_TITLES[sheet]) ?? '';

const AFFECTED_API_LEVELS: readonly number[] = [33, 34];
/**
 * In a window 800 high this gives the save sheet at most 256. Other kinds and API levels get
 * undefined, meaning no limit from here.
 */
const SHARE_OF_WINDOW = 0.32;

/** Android 13 and 14 push a higher sheet out of the window when the keyboard comes up. */
const getSaveSearchMaxDynamicContentSize = (
  kind: BottomTabType,
  apiLevel: number,
  windowHeight: number,
): number | undefined =>
  kind === BOTTOM_TAB_TYPE.SAVE_SEARCH && AFFECTED_API_LEVELS.includes(apiLevel)
    ? SHARE_OF_WINDOW * windowHeight
    : undefined;

/** Shows the bottom sheet that its caller names. */
export const BottomTabRenderer = memo(function BottomTabRenderer({
  showBottomTab,
  onHide,
  ...content
}: BottomTabRendererProps) {
  const sheet = useRef<BottomTabSheetRef>(null);
  const { height } = useWindowDimensions();
  // Refs are attached before layout effects run, so the newly mounted sheet can be presented at
  // once. The key below gives each kind its own instance, so going from one kind to another mounts
  // and presents a new sheet.
  useLayoutEffect(() => {
    if (showBottomTab) sheet.current?.present();
  }, [showBottomTab]);

  // Does not call onHide itself; that is left to handleClosed, which also covers a sheet closed by
  // other means.
  const close = useCallback(() => {
    dismissKeyboard();
    sheet.current?.dismiss();
  }, []);
  const handleClosed = useCallback(() => {
    dismissKeyboard();
    onHide();
  }, [onHide]);

  // This return has to stay below the hooks, which must run in the same order on every render.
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
