import { StatusBar, StyleSheet, type StatusBarProps } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';

import { primaryTheme } from '../theme';
import { Panel, type PanelProps } from './Panel';

interface Props extends SafeAreaViewProps {
  backgroundColor?: string;
  /** A bar of buttons below the content. */
  panelProps?: PanelProps;
  statusBarProps?: StatusBarProps;
}

/** The frame of a seller's screen; its colour also shows behind the status bar. */
export const ScreenWrapper = ({
  backgroundColor = primaryTheme.colors.surface.primary,
  panelProps,
  statusBarProps = {},
  style,
  ...props
}: Props) => (
  <>
    {!statusBarProps.hidden && <StatusBar {...statusBarProps} />}
    <SafeAreaView {...props} style={[styles.screen, { backgroundColor }, style]} />
    {panelProps && <Panel {...panelProps} />}
  </>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
