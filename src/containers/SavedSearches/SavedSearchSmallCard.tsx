/*
 * Shows a saved search as a compact card with its name and a label made of its criteria. The whole
 * card is one button that passes the record back to the list, and it offers no deleting.
 */
import { memo, useMemo } from 'react';
import { TouchableOpacity } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useSavedSearchEntries } from '@/queries/savedSearches';
import { generateSavedSearchLabel } from '@/utils/search/savedSearchCriteria';

import { cardStyles, UNNAMED, type CardProps } from './cardParts';

/** A saved search in two texts; a press runs it. */
export const SavedSearchSmallCard = memo(function SavedSearchSmallCard({
  search,
  executeSearch,
  idx,
}: CardProps) {
  const entries = useSavedSearchEntries(search);
  // The label is rebuilt only when the entries change, not on every render.
  const criteria = useMemo(() => generateSavedSearchLabel(entries), [entries]);
  // An empty name counts as missing, as on the large card.
  const name = search.name || UNNAMED;

  return (
    <TouchableOpacity
      testID={`item-${idx}`}
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => executeSearch(search)}
      style={[cardStyles.card, cardStyles.smallCard]}
    >
      <Text numberOfLines={1} style={cardStyles.title}>
        {name}
      </Text>
      <Text numberOfLines={3} ellipsizeMode="tail" style={cardStyles.criteria}>
        {criteria}
      </Text>
    </TouchableOpacity>
  );
});
