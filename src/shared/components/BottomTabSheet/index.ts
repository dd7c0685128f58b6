export { bottomSheetAccessibilityProps, pressableAccessibilityProps } from './accessibilityProps';
export { BottomTabSheet, type BottomTabSheetProps, type BottomTabSheetRef } from './BottomTabSheet';
export {
  FooterContext,
  HeaderContext,
  useBottomSheetFooter,
  useBottomSheetHeader,
  type BottomSheetHeaderConfig,
} from './sheetContexts';
