import type { ViewProps } from 'react-native';

export interface AboveKeyboardProps extends ViewProps {
  /** The parent's offset from the top of the window, where it cannot be measured automatically. */
  top?: number;
}
