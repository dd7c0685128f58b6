/*
 * Shows one saved search as a large card and asks before deleting it. The stored entries are
 * turned into labelled rows; the first three stay visible and the rest sit in a collapsible part
 * that the footer button opens. Running and deleting are left to the callbacks of the list, and
 * the only state held here is whether the card is expanded.
 */
import { memo, useMemo, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { Collapsible } from '@/components/layout/Collapsible';
import { Text } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { showAlert } from '@/platform/alerts';
import { useSavedSearchEntries } from '@/queries/savedSearches';
import { legacyColors } from '@/theme';
import { resolveSavedSearchEntry } from '@/utils/search/savedSearchCriteria';
import type { SearchEntry } from '@/utils/search/searchCriteria';

import { cardStyles, linkColor, UNNAMED, type CardProps } from './cardParts';

type CriterionRow = { key: string; label: string; value: string };

/**
 * Counts rows that could be labelled, not raw entries.
 */
const MOST_PRIMARY_ROWS = 3;

/** The rows that a card shows at once, and those that it keeps folded away. */
const formatSavedSearchFilters = (
  entries: readonly SearchEntry[],
): { primaryFields: CriterionRow[]; additionalFields: CriterionRow[] } => {
  // An entry that resolves to nothing yields an empty array and so leaves no row. The others keep
  // their order, which decides what lands among the first three.
  const rows = entries.flatMap(([key, value]) => {
    const criterion = resolveSavedSearchEntry(key, value);
    return criterion ? [{ key, ...criterion }] : [];
  });
  // Five rows split into three and two. With three or fewer the second list is empty, and the card
  // then shows no button to expand it.
  return {
    primaryFields: rows.slice(0, MOST_PRIMARY_ROWS),
    additionalFields: rows.slice(MOST_PRIMARY_ROWS),
  };
};

/** "Mar 05 2024", in the device's time zone; empty for what is no date. */
const formatSavedDate = (savedDate: string | number | undefined): string => {
  // NaN makes an invalid date of a missing value. Without it a null would be read as the start of
  // 1970.
  const date = new Date(savedDate ?? NaN);
  // Date's own text begins like "Tue Mar 05 2024 12:00:00", so characters 4 to 14 give "Mar 05
  // 2024" without the weekday and the time.
  return Number.isNaN(date.getTime()) ? '' : date.toString().slice(4, 15);
};

const CriteriaRows = ({ rows }: { rows: readonly CriterionRow[] }) =>
  rows.map(({ key, label, value }) => (
    <View key={`${key}_${value}`} style={cardStyles.row}>
      <Text style={cardStyles.criteria}>{`${label}: `}</Text>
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

interface Props extends CardProps {
  /**
   * Gets the id, or the row index if the search has no id.
   */
  deleteSearch?: (idOrRow: string | number) => void;
}

/** A saved search with its criteria, which can be deleted; a press runs it. */
export const SavedSearchCard = memo(function SavedSearchCard({
  search,
  executeSearch,
  deleteSearch,
  idx,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const entries = useSavedSearchEntries(search);
  // Toggling the card renders it again, but the rows are only rebuilt when the entries are a new
  // array.
  const { primaryFields, additionalFields } = useMemo(
    () => formatSavedSearchFilters(entries),
    [entries],
  );
  const { id, savedDate } = search;
  // An empty name falls back too, which ?? would let through.
  const name = search.name || UNNAMED;
  // Used in test ids only, and made from the stored name rather than from the fallback.
  const idName = snakeCase(search.name ?? '');
  const Arrow = isExpanded ? icons.UpArrowIcon : icons.DownArrowIcon;

  // Nothing is deleted until the alert is confirmed, and it can't be dismissed by a tap outside.
  // The ?? keeps an id of 0, which || would replace with the row index.
  const askToDelete = () =>
    showAlert(
      'Delete Search?',
      undefined,
      [
        { text: 'Delete', style: 'destructive', onPress: () => deleteSearch?.(id ?? idx) },
        { text: 'Cancel', style: 'cancel' },
      ],
      { cancelable: false },
    );

  // The card itself is not an accessibility element, because it would otherwise hide the buttons
  // inside it from screen readers. The inner touchables take their own presses, so deleting or
  // expanding does not run the search. "View Results" has no handler: a touch on it reaches the
  // card.
  return (
    <TouchableOpacity
      testID={String(idx)}
      accessible={false}
      activeOpacity={0.6}
      onPress={() => executeSearch(search)}
      style={cardStyles.card}
    >
      <View style={cardStyles.header}>
        <Text style={[cardStyles.title, cardStyles.headerTitle]}>{name}</Text>
        <TouchableOpacity
          testID={`delete_${idName}_button`}
          accessibilityRole="button"
          accessibilityLabel={`Delete ${name}`}
          hitSlop={16}
          onPress={askToDelete}
        >
          <icons.DeleteIcon width={14} height={16} color={legacyColors.grey} />
        </TouchableOpacity>
      </View>

      {entries.length === 0 && <Text style={cardStyles.criteria}>No criteria</Text>}
      <CriteriaRows rows={primaryFields} />
      <Text style={cardStyles.criteria}>{`Date: ${formatSavedDate(savedDate)}`}</Text>
      <Collapsible open={isExpanded}>
        <CriteriaRows rows={additionalFields} />
      </Collapsible>

      <View style={cardStyles.footer}>
        {additionalFields.length > 0 ? (
          <TouchableOpacity
            testID={`view_criteria_${idName}_button`}
            accessibilityRole="button"
            aria-expanded={isExpanded}
            hitSlop={12}
            onPress={() => setIsExpanded(!isExpanded)}
            style={cardStyles.footerItem}
          >
            <Text style={cardStyles.footerText}>View Criteria</Text>
            <Arrow
              width={14}
              height={15}
              color={linkColor}
              testID={isExpanded ? 'collapse_icon' : undefined}
            />
          </TouchableOpacity>
        ) : (
          <View />
        )}
        <View
          testID={`view_${idName}_results_button`}
          accessible
          accessibilityRole="button"
          style={cardStyles.footerItem}
        >
          <Text style={cardStyles.footerText}>View Results</Text>
          <icons.SearchIcon width={14} height={15} color={linkColor} />
        </View>
      </View>
    </TouchableOpacity>
  );
});
