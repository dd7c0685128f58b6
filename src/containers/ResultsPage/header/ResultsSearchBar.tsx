/*
 * Lays out the top row of the results page. The row holds no state: the parent passes the search
 * words and the handlers, and leaving out an optional handler removes its button. Navigation and a
 * feature flag decide on the back button and its colour.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/buttons/BackButton';
import { FilterButton } from '@/components/buttons/FilterButton';
import { SearchFieldButton } from '@/containers/SearchModal/SearchFieldButton';
import { useCanNavigateBack } from '@/navigation';
import { useTheme } from '@/theme';
import { useNLPSearchFlag } from '@/utils/remoteConfig';

interface Props {
  searchTerm: string;
  onPress: () => void;
  /** Without it there is no camera. */
  onPressImageRecognition?: () => void;
  /** Without it the bar has no filter button. */
  onPressFilter?: () => void;
  /**
   * Reaches only the filter button, so it has no effect without onPressFilter.
   */
  activeFiltersCount?: number;
  testID?: string;
}

/** The back button, a field that only looks like one, and the filter button. */
export const ResultsSearchBar = ({
  searchTerm,
  onPress,
  onPressImageRecognition,
  onPressFilter,
  activeFiltersCount = 0,
  testID = 'results_search_bar',
}: Props) => {
  // With nowhere to go back to the button is left out, and the field grows into the room.
  const canGoBack = useCanNavigateBack();
  // The flag only changes the colour of the back button here; undefined leaves the colour to the
  // button itself.
  const { isNLPSearchEnabled } = useNLPSearchFlag();
  const { colors } = useTheme();

  return (
    <View testID={testID} style={styles.bar}>
      {canGoBack && (
        <BackButton buttonColor={isNLPSearchEnabled ? colors.basic.icon.default : undefined} />
      )}
      <SearchFieldButton
        testID="search_input"
        searchTerm={searchTerm}
        onPress={onPress}
        onPressImageRecognition={onPressImageRecognition}
        style={styles.press}
        fieldStyle={styles.field}
      />
      {onPressFilter && (
        <FilterButton size={28} activeFiltersCount={activeFiltersCount} onPress={onPressFilter} />
      )}
    </View>
  );
};

/**
 * The field starts at 68% of the width and may grow or shrink, so it adapts to whichever buttons
 * are present.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 50, paddingHorizontal: 12 },
  press: { flexGrow: 1, flexShrink: 1, flexBasis: '68%' },
  field: { height: 44 },
});
