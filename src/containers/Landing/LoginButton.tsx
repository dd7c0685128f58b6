/*
 * Draws a touchable row with an optional icon and a title, leaving background, border and size to
 * the caller's style.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { ACCESSIBILITY_ROLES } from '@/shared/constants/texts';
import { legacyColors } from '@/theme';

interface Props {
  title: string;
  onPress: () => void;
  icon?: ReactNode;
  testID?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/**
 * The remaining props are spread first, so the button role and the merged style win over them. A
 * given titleStyle replaces the default instead of adding to it: passing only a colour also drops
 * the font, the size 17 and the weight.
 */
export const LoginButton = ({ title, icon, style, titleStyle, ...touchable }: Props) => (
  <TouchableOpacity
    {...touchable}
    accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
    style={[styles.button, style]}
  >
    {icon}
    <Text style={titleStyle ?? styles.title}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: {
    color: '#000',
    fontFamily: legacyColors.font.primaryDisplayFont,
    fontSize: 17,
    fontWeight: '500',
  },
});
