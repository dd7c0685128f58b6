/*
 * Shows a row of figures as equal cards, each with a value above an icon and a label. `Metrics`
 * takes the first items up to the column count and hands each to `MetricCard`, which swaps the
 * value and the label for skeletons while loading.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { primaryTheme } from '../theme';
import { Icon } from './Icon';
import type { IconDrawing } from './icons';
import { Skeleton } from './Skeleton';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/**
 * The upper limit, and also the default when no column count is given.
 */
const MAX_COLUMNS = 3;

export interface MetricItem {
  id: string;
  label: string;
  /**
   * An empty string is shown as a dash.
   */
  value: string;
  icon: IconDrawing;
}

interface CardProps extends Omit<MetricItem, 'id'> {
  isLoading?: boolean;
  cardStyle?: ViewProps['style'];
}

/**
 * The card is a single accessible element, so a screen reader takes value and label together. A
 * long label stays on one line and its font shrinks to fit.
 */
export const MetricCard = ({ label, value, icon, isLoading = false, cardStyle }: CardProps) => (
  <View accessible style={[styles.card, cardStyle]}>
    {isLoading ? (
      <Skeleton width={40}>
        <View style={styles.valueBlock} />
      </Skeleton>
    ) : (
      <Text.Body variant="heavy" style={styles.value}>
        {value || '-'}
      </Text.Body>
    )}
    {isLoading ? (
      <Skeleton width={60}>
        <View style={styles.labelBlock} />
      </Skeleton>
    ) : (
      <View style={styles.label}>
        <Icon icon={icon} size={sizes.text.font.s12} colorVariant="secondary" />
        <Text.Caption
          variant="info"
          color={colors.text.secondary}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.labelText}
        >
          {label}
        </Text.Caption>
      </View>
    )}
  </View>
);

/**
 * The smallest of the wish, the number of items and the limit: 2 items with 5 columns wanted give
 * 2. A wish of 0 counts as not given, so 5 items then give 3.
 */
export const getColumnCount = (available: number, columns?: number): number =>
  Math.min(columns || MAX_COLUMNS, available, MAX_COLUMNS);

interface Props {
  /**
   * Needed during loading too: the skeletons are drawn per item, and an empty list renders nothing
   * at all.
   */
  metrics?: readonly MetricItem[];
  isLoading?: boolean;
  columns?: number;
  containerStyle?: ViewProps['style'];
  cardStyle?: ViewProps['style'];
}

/** Up to three figures side by side. */
export const Metrics = ({ metrics = [], isLoading, columns, containerStyle, cardStyle }: Props) =>
  metrics.length > 0 && (
    <View style={containerStyle}>
      <View style={styles.row}>
        {metrics.slice(0, getColumnCount(metrics.length, columns)).map(({ id, ...metric }) => (
          <MetricCard key={id} {...metric} isLoading={isLoading} cardStyle={cardStyle} />
        ))}
      </View>
    </View>
  );

/**
 * `flex: 1` on the card shares the row's width equally, so two cards take half each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.ms12 },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.mvs4,
    padding: spacing.s4,
    borderRadius: sizes.border.radius.s4,
    backgroundColor: colors.surface.neutral,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.ms4 },
  labelText: { flexShrink: 1 },
  // As high as the block that stands in for it.
  value: { lineHeight: spacing.s24 },
  valueBlock: { height: spacing.s24 },
  labelBlock: { height: spacing.s16 },
});
