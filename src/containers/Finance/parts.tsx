/*
 * Small building blocks for the financing page: a button, a line with a check mark, and a
 * customer's quote with stars. They keep no state and draw what their props say.
 */
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { Star } from './drawings';

/**
 * Just the handler is required. The page passes a testID for each of its buttons, as the default
 * would be the same for all of them.
 */
interface CtaButtonProps {
  onPress: () => void;
  text?: string;
  testID?: string;
  style?: ViewProps['style'];
}

/**
 * The caller's style comes second, so it can override the default look. The hit slop adds 4 points
 * on each side, which brings the minimum height of 40 to a touch height of 48 where the parent
 * leaves room.
 */
export const CtaButton = ({
  onPress,
  text = 'Get Pre-Qualified',
  testID = 'cta_button',
  style,
}: CtaButtonProps) => (
  <Pressable
    role="button"
    testID={testID}
    hitSlop={4}
    onPress={onPress}
    style={[styles.cta, style]}
  >
    <Text style={styles.ctaText}>{text}</Text>
  </Pressable>
);

/**
 * The text takes the width left beside the check mark and wraps there, instead of running out of
 * the row.
 */
export const Option = ({ option }: { option: string }) => (
  <View testID="option_container" style={styles.option}>
    <View testID="check_icon" style={styles.check}>
      <icons.CheckMarkIcon width={20} height={20} />
    </View>
    <Text style={styles.optionText}>{option}</Text>
  </View>
);

/**
 * The rating should be a whole number from 0 to 5: a 4.5 would draw four stars while the label
 * says 4.5, and more than 5 is not capped.
 */
interface FeedbackCardProps {
  header: string;
  customer: string;
  /** In stars. */
  rating: number;
  feedback: string;
}

/**
 * The stars carry no text, so the row's label states the rating in words.
 */
export const FeedbackCard = ({ header, customer, rating, feedback }: FeedbackCardProps) => (
  <View style={styles.feedback}>
    <Text style={styles.feedbackHeader}>{header}</Text>
    <Text style={styles.customer}>{customer}</Text>
    <View role="img" accessibilityLabel={`${rating} of 5 stars`} style={styles.stars}>
      {Array.from({ length: rating }, (_, star) => (
        <Star key={star} />
      ))}
    </View>
    <Text style={styles.quote}>{feedback}</Text>
  </View>
);

const styles = StyleSheet.create({
  cta: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    borderRadius: 8,
    backgroundColor: legacyColors.dark,
  },
  ctaText: { color: legacyColors.card, fontSize: 16, fontWeight: '600' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  check: { padding: 6, borderRadius: 8, backgroundColor: legacyColors.color.lightBlueBackground },
  optionText: { flex: 1, fontSize: 15, lineHeight: 21 },
  feedback: {
    alignItems: 'center',
    gap: 8,
    padding: 20,
    borderRadius: 12,
    backgroundColor: legacyColors.card,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.1)',
  },
  feedbackHeader: { fontSize: 16, fontWeight: '600', color: '#5F6B76', textAlign: 'center' },
  customer: { fontSize: 12, fontWeight: '600', color: '#757575' },
  stars: { flexDirection: 'row', gap: 4 },
  quote: { fontSize: 16, lineHeight: 24, fontWeight: '300', textAlign: 'center' },
});
