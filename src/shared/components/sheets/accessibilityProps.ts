import type { AccessibilityProps } from 'react-native';

/** Extra accessibility properties of every sheet and pressable card: none on this platform. */
const accessibilityProps: AccessibilityProps = {};

export const bottomSheetAccessibilityProps = accessibilityProps;
export const pressableAccessibilityProps = accessibilityProps;
