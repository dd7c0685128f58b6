import { createContext, useContext, type ReactElement } from 'react';
import type { TextProps, ViewProps } from 'react-native';

/** What a sheet's content says about the sheet's header. */
export interface BottomSheetHeaderConfig {
  title?: string;
  /** Text of the right-hand control, in place of the close icon. */
  buttonTitle?: string;
  /** What that control does, in place of closing the sheet. */
  onAction?: () => void;
  style?: ViewProps['style'];
  titleStyle?: TextProps['style'];
}

// Outside any sheet the settings go nowhere, so that the content can be shown there too.
export const HeaderContext = createContext({
  setHeaderConfig: (_config: BottomSheetHeaderConfig) => {},
});
export const FooterContext = createContext({
  setFooterContent: (_footer: ReactElement | null) => {},
});

export const useBottomSheetHeader = () => useContext(HeaderContext);
export const useBottomSheetFooter = () => useContext(FooterContext);
