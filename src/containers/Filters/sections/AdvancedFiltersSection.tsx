/*
 * Shows a button that opens and closes the advanced filters, with the filters below it while open.
 * The open state lives in the filter context, and the button only displays it and reports presses.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

import { useFilterContext } from '../state/FilterContext';
import { AdvancedFilters } from './AdvancedFilters';

const SHOW_MORE = 'View more filters';
const SHOW_LESS = 'View less filters';

interface Props {
  handlePress: () => void;
  /** The further filters are open. */
  show: boolean;
}

/**
 * Controlled by its parent: the icon, the wording and the expanded state for screen readers all
 * follow show, so they cannot disagree.
 */
export const ShowMoreButton = ({ handlePress, show }: Props) => {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        testID="show_hide_filters_button"
        accessibilityRole="button"
        aria-expanded={show}
        onPress={handlePress}
        style={styles.button}
      >
        {show ? (
          <icons.CircleChevronUp size={16} testID="circle_chevron_up_icon" />
        ) : (
          <icons.CircleChevronDown size={16} testID="circle_chevron_down_icon" />
        )}
        <Text testID="more_less_filters_text" style={styles.text}>
          {show ? SHOW_LESS : SHOW_MORE}
        </Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * Closing unmounts the advanced filters, which drops their local component state; values already
 * passed to handleChange are held outside them and return on reopening.
 */
export const AdvancedFiltersSection = () => {
  const { displayAdvancedFilters, setDisplayAdvancedFilters } = useFilterContext();
  return (
    <>
      <ShowMoreButton
        show={displayAdvancedFilters}
        handlePress={() => setDisplayAdvancedFilters((shown) => !shown)}
      />
      {displayAdvancedFilters && <AdvancedFilters />}
    </>
  );
};

/**
 * The bar spans the full width but centers its child, so only the button itself reacts to a press.
 */
const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    bar: { alignSelf: 'stretch', alignItems: 'center' },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sm,
      minHeight: 56,
      paddingHorizontal: spacing.md,
    },
    text: { ...typography.bodyDefault, color: colors.link.text.default },
  });
