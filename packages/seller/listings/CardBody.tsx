/*
 * Renders the text part of a listing card, or pulsing bars in its place while the listing loads.
 * Both branches build their test ids from the same prefix, but the bars carry body-skeleton and
 * the texts body, so the two states can be told apart.
 */
import { StyleSheet, View } from 'react-native';

import { createTestId } from '../kit/functions';
import { Skeleton } from '../kit/Skeleton';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import type { ListingCardItem } from './types';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/**
 * One entry per row and one width per bar: the first three rows hold a single bar, the last two
 * hold 35% and 25% side by side. Widths are shares of the row, heights are density-independent
 * pixels.
 */
const PLACEHOLDERS = [
  { widths: ['100%'], height: 18 },
  { widths: ['60%'], height: 18 },
  { widths: ['60%'], height: 18 },
  { widths: ['35%', '25%'], height: 12 },
  { widths: ['35%', '25%'], height: 12 },
] as const;

/**
 * The percentage sits on a wrapper that the Skeleton fills, as Skeleton's own width prop takes
 * numbers. These skeletons have no children to measure, so their height must come from the style.
 * Index keys are enough because the rows never change.
 */
const Placeholder = ({ testID }: { testID: string }) => (
  <View testID={testID} style={styles.placeholder}>
    {PLACEHOLDERS.map(({ widths, height }, row) => (
      <View key={row} style={styles.blocks}>
        {widths.map((width, block) => (
          <View key={block} style={{ width }}>
            <Skeleton style={{ width: '100%', height }} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

/** What the listing is, costs and where it lies. */
export const CardBody = ({
  testIDPrefix,
  title,
  price,
  location,
  sellerName,
  tier,
  expiresAt,
  isLoading,
}: ListingCardItem & { testIDPrefix: string }) => {
  const testId = createTestId(testIDPrefix);
  // In the texts below, an absent location or seller is dropped before joining, so no stray
  // separator remains: Miami, FL without a seller stays Miami, FL. An empty expiresAt turns into
  // false, which keeps a bare string out of the View.
  if (isLoading) return <Placeholder testID={testId('body-skeleton')} />;

  return (
    <View testID={testId('body')} style={styles.texts}>
      <Text.Title variant="boatName" color={colors.text.secondary} testID={testId('title')}>
        {title}
      </Text.Title>
      <Text.Body variant="heavy" color={colors.text.price} testID={testId('price')}>
        {price}
      </Text.Body>
      <Text.Body
        variant="smallSecondary"
        color={colors.text.tertiary}
        testID={testId('location-seller')}
      >
        {[location, sellerName].filter(Boolean).join(' | ')}
      </Text.Body>
      <View style={styles.row}>
        <Text.Body variant="smallSecondary" color={colors.text.secondary} testID={testId('tier')}>
          {tier}
        </Text.Body>
        {!!expiresAt && (
          <Text.Body
            variant="smallSecondary"
            color={colors.text.secondary}
            testID={testId('expires-at')}
          >
            Active Until {expiresAt}
          </Text.Body>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  placeholder: { paddingVertical: spacing.mvs8 },
  blocks: { flexDirection: 'row', gap: spacing.ms16, marginBottom: spacing.mvs8 },
  texts: { gap: spacing.mvs4, paddingBottom: spacing.mvs8 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.ms8,
  },
});
