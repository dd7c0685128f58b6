/*
 * Draws a small underlined link whose press area reaches 18 points beyond each side, since a line
 * only 12 points high is hard to hit.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { Text } from './Text';

interface Props {
  title: string;
  onPress: () => void;
  testID?: string;
}

export const UnderlinedLink = ({ title, onPress, testID }: Props) => (
  <TouchableOpacity testID={testID} accessibilityRole="link" hitSlop={18} onPress={onPress}>
    <Text style={styles.text}>{title}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  text: {
    color: '#757575',
    fontSize: 10,
    fontWeight: '400',
    lineHeight: 12,
    textDecorationLine: 'underline',
  },
});
