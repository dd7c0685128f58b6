import { StyleSheet, type TextProps } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from './Text';

interface Props {
  onPress: () => void;
  isExpanded: boolean;
  expandText?: string;
  collapseText?: string;
  testID?: string;
  style?: TextProps['style'];
}

/** Opens and closes the rest of a text; inside a paragraph it flows with the words. */
export const InlineToggleLink = ({
  onPress,
  isExpanded,
  expandText = 'View more',
  collapseText = 'View less',
  testID,
  style,
}: Props) => (
  <Text testID={testID} role="button" onPress={onPress} style={[styles.link, style]}>
    {(isExpanded ? collapseText : expandText).replaceAll(' ', '\u00A0')}
  </Text>
);

const styles = StyleSheet.create({
  link: {
    flexShrink: 0,
    color: legacyColors.color.softAccent,
    fontSize: 16,
  },
});
