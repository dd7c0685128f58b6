/*
 * Draws the button that opens the filters, with a badge counting the active ones. The variant's
 * entry in `VARIANT_CONFIG` supplies the styles and the badge's place before or after the icon;
 * the component lays the no-filter and pressed looks on top.
 */
import { Pressable, View } from 'react-native';

import { icons } from '../icons';

import { Text } from '../texts/Text';
import { inactivePill, VARIANT_CONFIG, type FilterButtonVariant } from './filterButtonVariants';

const NLP_ICON_SIZE = 12;

interface Props {
  onPress?: () => void;
  activeFiltersCount?: number;
  /** Size of the icon; the "nlp" pill has its own. */
  size?: number;
  variant?: FilterButtonVariant;
  testID?: string;
}

export const FilterButton = ({
  onPress,
  activeFiltersCount = 0,
  size = 40,
  variant = 'default',
  testID = 'results_filter_button',
}: Props) => {
  const look = VARIANT_CONFIG[variant];
  // Only this variant changes its icon and border with the count: 0 gives the inactive icon and
  // the `gray1` border, 3 the other icon.
  const isNlp = variant === 'nlp';
  const hasFilters = activeFiltersCount > 0;
  const NlpIcon = hasFilters ? icons.NlpFiltersIcon : icons.NlpFiltersInactiveIcon;

  // The comparison yields `false` for 0, which React skips. A bare `activeFiltersCount &&` would
  // yield the number 0, which React Native can't render outside a `Text`.
  const badge = activeFiltersCount !== 0 && (
    <View testID="active_filters_count_container" style={look.badge}>
      <Text testID="active_filters_count" allowFontScaling={false} style={look.badgeText}>
        {activeFiltersCount}
      </Text>
    </View>
  );

  return (
    <Pressable
      testID={testID}
      role="button"
      accessibilityHint="Opens filter settings"
      accessibilityLabel={
        activeFiltersCount === 0 ? 'Filters' : `Filters, ${activeFiltersCount} active`
      }
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [
        look.container,
        isNlp && !hasFilters && inactivePill,
        pressed && { opacity: 0.6 },
      ]}
    >
      {look.badgePosition === 'before' && badge}
      {isNlp ? <NlpIcon size={NLP_ICON_SIZE} /> : <icons.FilterSettingsIcon size={size} />}
      {look.badgePosition === 'after' && badge}
    </Pressable>
  );
};
