/*
 * Draws one row: the result count at the left, the buttons for saving and sorting at the right. It
 * keeps no state of its own, so the props decide what shows. A button without a handler is both
 * disabled and faded, which lets the row keep its shape while there is nothing to act on. The cell
 * of the count takes the free width, so the buttons stay in place whether it holds a spinner, a
 * text or nothing.
 */
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useStyles, useTheme, type Theme } from '@/theme';

interface Props {
  /** None while it is not known. */
  count: number | undefined;
  /**
   * Comes before `count`: while true the spinner shows, even if a number is passed. Afterwards 0
   * still counts as an answer and gives "0 results", 1234 gives "1,234 results", and undefined
   * leaves the cell empty.
   */
  isLoading: boolean;
  /** Both are missing as long as there is no search to save or sort. */
  onPressSave?: () => void;
  onPressSort?: () => void;
}

/** The row of the header that stays: how many results, and what to do with them. */
export const ResultsToolbar = ({ count, isLoading, onPressSave, onPressSort }: Props) => {
  const styles = useStyles(createStyles);
  // Colours the spinner and both icons. The labels read the same theme colour in `buttonText`, so
  // change both together.
  const { action } = useTheme().colors.basic.text;
  return (
    <View style={styles.row}>
      <View style={styles.count}>
        {isLoading ? (
          <ActivityIndicator size="small" color={action} style={styles.loader} />
        ) : (
          count !== undefined && (
            <Text
              testID="results_title"
              accessibilityLiveRegion="polite"
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={styles.title}
            >
              {`${count.toLocaleString('en-US')} results`}
            </Text>
          )
        )}
      </View>
      <TouchableOpacity
        testID="results_save_button"
        accessibilityRole="button"
        disabled={!onPressSave}
        hitSlop={2}
        onPress={onPressSave}
        style={[styles.button, !onPressSave && styles.waiting]}
      >
        <icons.BookmarkIcon width={9} height={12} color={action} />
        <Text maxFontSizeMultiplier={1.2} style={styles.buttonText}>
          Save Search
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        testID="results_sort_button"
        accessibilityRole="button"
        disabled={!onPressSort}
        hitSlop={2}
        onPress={onPressSort}
        style={[styles.button, !onPressSort && styles.waiting]}
      >
        <icons.SortSearchIcon size={12} color={action} />
        <Text maxFontSizeMultiplier={1.2} style={styles.buttonText}>
          Sort
        </Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * A button's full height makes the whole row height tappable.
 */
const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.xs },
    count: { flex: 1, alignItems: 'flex-start', paddingLeft: spacing.s12 },
    loader: { marginLeft: spacing.xs },
    title: { ...typography.smallLabel, color: colors.basic.text.primary },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      height: '100%',
      paddingHorizontal: spacing.s12,
    },
    waiting: { opacity: 0.3 },
    buttonText: { ...typography.smallDefault, color: colors.basic.text.action },
  });
