import { memo, useMemo } from 'react';
import { TouchableOpacity } from 'react-native';

import { Text } from '@/shared/components/texts/Text';
import { generateSavedSearchLabel } from '@/utils/search/savedSearchCriteria';

import { cardStyles, UNNAMED, useFormatSavedSearchQuery, type CardProps } from './cardParts';

/** A saved search in two texts; a press runs it. */
export const SavedSearchSmallCard = memo(function SavedSearchSmallCard({
  search,
  distanceUnit,
  executeSearch,
  idx,
}: CardProps) {
  const [query, entries] = useFormatSavedSearchQuery(search, distanceUnit);
  const criteria = useMemo(() => generateSavedSearchLabel(entries), [entries]);
  const name = search.name || UNNAMED;

  return (
    <TouchableOpacity
      testID={`item-${idx}`}
      accessible={false}
      accessibilityLabel={criteria}
      activeOpacity={0.6}
      onPress={() => executeSearch(query, search.search)}
      style={[cardStyles.card, cardStyles.smallCard]}
    >
      <Text accessibilityLabel={`${name} Text`} numberOfLines={1} style={cardStyles.title}>
        {name}
      </Text>
      <Text
        accessibilityRole="button"
        accessibilityLabel={`${criteria} Button`}
        numberOfLines={3}
        ellipsizeMode="tail"
        style={cardStyles.criteria}
      >
        {criteria}
      </Text>
    </TouchableOpacity>
  );
});
