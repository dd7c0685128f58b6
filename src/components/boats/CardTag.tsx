/*
 * Draws a small label in the top left corner of its parent, with a dot before the title when the
 * listing is marked as updated.
 */
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from '../texts/Text';

interface CardTagProps {
  tagTitle: string;
  isUpdated?: boolean;
}

/**
 * Price drop titles share one id whatever their case or further wording: "Price Drop $500" gives
 * `price_drop_tag`. Other titles go in unchanged, so "Sale Pending" gives `card_tag_Sale Pending`.
 */
const testId = (title: string) =>
  title.toLowerCase().includes('price drop') ? 'price_drop_tag' : `card_tag_${title}`;

/** The pill over a card's picture: "Featured", "Sale Pending" … */
export const CardTag = ({ tagTitle, isUpdated = false }: CardTagProps) => (
  <View testID={testId(tagTitle)} style={styles.tag}>
    {isUpdated && <View style={styles.dot} />}
    <Text style={styles.title} numberOfLines={1}>
      {tagTitle}
    </Text>
  </View>
);

/**
 * Absolute position and `zIndex` keep the tag above the picture, which comes later in the card.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 8,
    left: 8,
    zIndex: 10,
    minHeight: 18,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: legacyColors.card,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: legacyColors.color.secondary },
  title: {
    color: legacyColors.color.greyText,
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '600',
  },
});
