import type { ViewProps } from 'react-native';

export interface AboveKeyboardProps extends ViewProps {
  /** Where the view's parent begins in the window, for a parent that was laid out elsewhere. */
  top?: number;
}
