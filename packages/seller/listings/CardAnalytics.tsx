/*
 * Shows three figures of a listing with a line about their state below. What appears follows from
 * status and analytics together: an inactive listing is settled first, then undefined means the
 * figures still load, null that there are none, a refresh date that they are good, and an object
 * without that date that they failed. hasFailed and StatusLine must agree on this, since one
 * blanks the figures and the other says why.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { createTestId } from '../kit/functions';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Metrics } from '../kit/Metrics';
import { Pressable } from '../kit/Pressable';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import { abbreviateThousands } from './abbreviateThousands';
import { INACTIVE, type ListingCardItem, type ListingFigures } from './types';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

const METRICS = [
  { id: 'impressions', label: 'Impressions', icon: icons.ScanSearch },
  { id: 'views', label: 'Views', icon: icons.Eye },
  { id: 'saves', label: 'Saves', icon: icons.Heart },
] as const;

interface Props extends ListingCardItem {
  testIDPrefix: string;
  /**
   * Without a handler the error line appears with no Refresh beside it.
   */
  onRefresh?: () => void;
  onUpdateTooltipPress: () => void;
}

const Line = ({
  color = colors.text.secondary,
  children,
}: PropsWithChildren<{ color?: string }>) => (
  <Text.Caption variant="italic" color={color} style={styles.text}>
    {children}
  </Text.Caption>
);

/**
 * Inactive listings are exempt, so their undated figures still show: views of 7 alone reads 0, 7,
 * 0. Boolean rules out undefined and null, which are not failures.
 */
const hasFailed = (status: string, analytics?: ListingFigures | null) =>
  status !== INACTIVE && Boolean(analytics) && !analytics?.dateRefreshed;

const StatusLine = ({ status, analytics, onRefresh }: Omit<Props, 'testIDPrefix'>) => {
  if (status === INACTIVE) return <Line>Listing Deactivated</Line>;
  // Undefined has to be told from null here: the metrics above are still in their loading state,
  // so there is nothing to say yet.
  if (analytics === undefined) return null;
  if (analytics === null) return <Line>No data to display</Line>;
  if (analytics.dateRefreshed) return <Line>Updated Daily {analytics.dateRefreshed}</Line>;
  return (
    <>
      <Line color={colors.status.error.text}>Error Retrieving Listing Data. </Line>
      {onRefresh && (
        <Pressable hitSlop={16} onPress={onRefresh}>
          <Text.Caption
            variant="italic"
            underlined
            color={colors.status.error.text}
            style={styles.text}
          >
            Refresh
          </Text.Caption>
        </Pressable>
      )}
    </>
  );
};

/** How often the listing was seen, and how fresh the figures are. */
export const CardAnalytics = (props: Props) => {
  // isLoading removes the whole line with its tooltip button, whereas undefined analytics alone
  // leaves the button in place.
  const { testIDPrefix, status, analytics, isLoading, onUpdateTooltipPress } = props;
  const testId = createTestId(testIDPrefix);
  // One missing or null figure counts as 0, but after a failure all three show a dash, so that a
  // failure cannot be taken for a listing nobody saw. A count of 12345 reads 12.3k.
  const valueOf = (id: (typeof METRICS)[number]['id']) =>
    hasFailed(status, analytics) ? '-' : abbreviateThousands(analytics?.[id] ?? 0);
  return (
    <View testID={testId('analytics')} style={styles.block}>
      <Metrics
        isLoading={isLoading || analytics === undefined}
        metrics={METRICS.map((metric) => ({ ...metric, value: valueOf(metric.id) }))}
      />
      {!isLoading && (
        <View style={styles.line}>
          <StatusLine {...props} />
          <Pressable
            testID={testId('analytics-tooltip')}
            accessibilityLabel="About these metrics"
            hitSlop={18}
            onPress={onUpdateTooltipPress}
            style={styles.tip}
          >
            <Icon icon={icons.CircleQuestionMark} size={12} colorVariant="tertiary" />
          </Pressable>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: spacing.mvs8, paddingBottom: spacing.mvs8 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: sizes.text.lineHeight.s16,
  },
  text: { textAlign: 'center', fontWeight: '500' },
  tip: { marginLeft: spacing.ms8 },
});
