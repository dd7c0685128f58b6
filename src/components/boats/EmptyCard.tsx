/*
 * Shows a search icon, up to two lines of text and a link in a centred column, for a place that
 * has no boats to list. The texts default to empty strings, and an empty one is left out.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { legacyColors } from '@/theme';

import { icons } from '../icons';
import { Text } from '../texts/Text';

/**
 * `message` and `tag` look the same and stand in that order. Each text is also its own React key,
 * so the two should differ.
 */
export interface EmptyCardProps {
  message?: string;
  tag?: string;
  link?: string;
  action?: () => void;
}

/**
 * Font scaling is off for the texts, so they keep their size whatever the system setting. The link
 * is shown in capitals however it is passed.
 */
export const EmptyCard = ({ message = '', tag = '', link = '', action }: EmptyCardProps) => (
  <View style={styles.card}>
    <icons.SearchIcon size={40} color={legacyColors.font.placeHolder} />
    {[message, tag].map(
      (text) =>
        text !== '' && (
          <Text key={text} allowFontScaling={false} style={styles.message}>
            {text}
          </Text>
        ),
    )}
    <TouchableOpacity activeOpacity={0.7} accessibilityRole="button" hitSlop={12} onPress={action}>
      {link !== '' && (
        <Text allowFontScaling={false} style={styles.link}>
          {link.toUpperCase()}
        </Text>
      )}
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 24,
    paddingVertical: 16,
  },
  message: {
    color: legacyColors.font.color,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
  },
  link: {
    color: legacyColors.color.highlight,
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '500',
  },
});
