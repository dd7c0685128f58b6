/*
 * Lays out a notice as a row of an optional icon and a text that fills the remaining width. The
 * row is a polite live region, so a screen reader announces it without cutting off current speech.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Text } from '../texts/Text';

export interface MessageTemplateProps {
  message: string;
  icon?: ReactNode;
  testID?: string;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/**
 * Caller styles come last in both arrays and so override the defaults.
 */
export const MessageTemplate = ({
  message,
  icon,
  testID,
  containerStyles,
  textStyles,
}: MessageTemplateProps) => (
  <View testID={testID} role="alert" aria-live="polite" style={[styles.row, containerStyles]}>
    {icon}
    <Text style={[styles.text, textStyles]}>{message}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
