export { bottomSheetAccessibilityProps, pressableAccessibilityProps } from './accessibilityProps';
export { BottomTabSheet, type BottomTabSheetProps } from './BottomTabSheet';
export {
  FooterContext,
  HeaderContext,
  useBottomSheetFooter,
  useBottomSheetHeader,
  type BottomSheetHeaderConfig,
} from './sheetContexts';
export type { BottomTabSheetRef } from './types';
