/*
 * Renders one line per criterion, its label followed by a value that is cut off at the end if it
 * does not fit.
 */
import { Text, View } from 'react-native';

import { cardStyles } from './cardStyles';
import type { CriterionRow } from './formatSavedSearchFilters';

/**
 * Key and value together identify a row, so one field may appear twice with different values.
 */
export const CriteriaRows = ({ rows }: { rows: readonly CriterionRow[] }) =>
  rows.map(({ key, label, value }) => (
    <View key={`${key}_${value}`} style={cardStyles.row}>
      <Text accessibilityLabel="Criterion Text" style={cardStyles.criteria}>
        {`${label}: `}
      </Text>
      <Text
        testID={`criteria_${key}_value`}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={[cardStyles.criteria, cardStyles.value]}
      >
        {value}
      </Text>
    </View>
  ));
