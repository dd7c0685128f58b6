/*
 * Presents reasons to sell as an optional header strip above a bordered card with a headline, a
 * list of benefits and a button. The benefits are fixed data in the module, while the header and
 * the button depend on what the caller passes. Nothing here holds state.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Button } from '../kit/Button';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Text } from '../kit/Text';
import { colorTokens, primaryTheme } from '../theme';
import { cardShadow } from './cardShadow';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

/**
 * Rendered in this order with the title as the React key, so the titles must stay unique.
 */
const emptyListingBenefitsContent = [
  {
    title: 'The largest network of boat buyers.',
    description: 'Millions of potential buyers at your fingertips.',
  },
  {
    title: 'List for only an up-front fee.',
    description: 'No hidden fees, plus all of the cash is yours after the sale.',
  },
  {
    title: "It's easy to sell on Quaymart.",
    description: "Enter your boat information, upload photos, and you're ready to sell.",
  },
];

interface Props {
  /**
   * Undefined and the empty string both leave out the whole header strip, not just its words.
   */
  headerText?: string;
  /**
   * Applied after the banner's own style, so it can override the gap and padding.
   */
  containerStyle?: ViewProps['style'];
  /**
   * Without a handler the button is left out, and the card just informs.
   */
  onCreateListingPress?: () => void;
}

/** Says why to sell here, to somebody without a listing. */
export const EmptyListingBanner = ({ headerText, containerStyle, onCreateListingPress }: Props) => (
  <View style={[styles.banner, containerStyle]}>
    {!!headerText && (
      <View style={styles.header}>
        <Text.Title variant="section" style={styles.headerText}>
          {headerText}
        </Text.Title>
      </View>
    )}
    <View style={styles.card}>
      <Text.Headline variant="CTA">
        Sell your boat fast on the #1 marketplace in the US
      </Text.Headline>
      <View style={styles.benefits}>
        {emptyListingBenefitsContent.map(({ title, description }) => (
          <View key={title} style={styles.benefit}>
            <Icon icon={icons.CircleCheck} size={sizes.text.font.s20} colorVariant="default" />
            <View style={styles.benefitTexts}>
              <Text.Body variant="medium">{title}</Text.Body>
              <Text.Body variant="smallSecondary">{description}</Text.Body>
            </View>
          </View>
        ))}
      </View>
      {onCreateListingPress && (
        <Button.Primary text="Create Listing" onPress={onCreateListingPress} />
      )}
    </View>
  </View>
);

/**
 * The shared shadow is spread first, so the card's own keys win over any it has in common. The
 * flex on benefitTexts limits the texts to the width beside the icon, where long ones wrap instead
 * of running past the edge.
 */
const styles = StyleSheet.create({
  banner: {
    gap: spacing.mvs16,
    paddingHorizontal: spacing.ms16,
    paddingVertical: spacing.ms8,
  },
  header: {
    paddingVertical: spacing.mvs20,
    paddingHorizontal: spacing.ms20,
    backgroundColor: colorTokens.neutral[300],
  },
  headerText: { textAlign: 'center' },
  card: {
    ...cardShadow,
    gap: spacing.ms24,
    padding: spacing.ms20,
    borderRadius: border.radius.s4,
    borderWidth: border.width.s2,
    borderColor: colors.border.brand,
    backgroundColor: colors.surface.primary,
  },
  benefits: { gap: spacing.mvs16 },
  benefit: { flexDirection: 'row', gap: spacing.ms8 },
  benefitTexts: { flex: 1, gap: spacing.mvs2 },
});
