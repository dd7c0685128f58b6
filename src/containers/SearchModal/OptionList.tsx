/*
 * Lists the options found for the typed text, or the suggestions when there are none, and sets the
 * typed part of each label in bold. OptionList chooses the array and passes the input down to the
 * rows, where splitAtInput cuts the label. Each change of input also sends the list back to its
 * top.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { memo, useEffect, useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { icons } from '@/components/icons';
import { List } from '@/components/layout/List';
import { Text, TextSpan } from '@/components/texts/Text';
import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';
import { normalizeSearchText } from '@/utils/search/normalizeSearchText';

import type { HomeSearchOption } from './searchOptions';

interface HomeListOptionProps {
  item: HomeSearchOption;
  onPress: (item: HomeSearchOption) => void;
  /** Found by what was typed, not only suggested. */
  isFound: boolean;
  currentInput: string;
}

/** The label in three pieces, of which the middle one was typed. */
const splitAtInput = (label: string, input: string): [string, string, string] => {
  const typed = normalizeSearchText(input).search;
  // indexOf finds an empty string at 0, so empty input is ruled out first and the label stays
  // whole.
  const start = typed === '' ? -1 : normalizeSearchText(label).search.indexOf(typed);
  if (start < 0) return [label, '', ''];
  // Matching ignores most punctuation: map the match back to positions in the label.
  const places = label
    .split('')
    .flatMap((letter, place) => (normalizeSearchText(letter).search ? place : []));
  // places[i] is the label position of the i-th letter that matching keeps, provided each kept
  // letter normalises to one character. Say "X-Ray" loses its hyphen: places is [0, 2, 3, 4], and
  // "xr" found at 0 gives first 0 and end 3, so "X-R" is bold and "ay" follows.
  const first = places[start]!;
  const end = places[start + typed.length - 1]! + 1;
  return [label.slice(0, first), label.slice(first, end), label.slice(end)];
};

/**
 * A row is drawn again only when one of its props changes identity, so a new onPress function
 * redraws them all.
 */
const HomeListOption = memo(function HomeListOption({
  item,
  onPress,
  isFound,
  currentInput,
}: HomeListOptionProps) {
  const { title, header } = item;
  // Headings leave here, before the split, and cannot be pressed.
  if (header) {
    return (
      <Text role="heading" style={[styles.label, styles.heading]}>
        {title}
      </Text>
    );
  }
  const [before, typed, after] = splitAtInput(title, currentInput);
  return (
    <Pressable
      testID={`${snakeCase(title)}_option`}
      accessibilityRole="button"
      android_ripple={RIPPLE}
      onPress={() => onPress(item)}
      style={({ pressed }) => [styles.option, pressed && styles.pressed]}
    >
      {isFound ? (
        <icons.MagnifyingGlassIcon size={16} testID="search-magnifying-icon" />
      ) : (
        <icons.TrendingUpIcon size={16} testID="search-trending-icon" />
      )}
      <Text numberOfLines={1} style={styles.label}>
        {before}
        <TextSpan style={styles.typed}>{typed}</TextSpan>
        {after}
      </Text>
    </Pressable>
  );
});

const RIPPLE = { color: legacyColors.gray };

interface Props {
  found: readonly HomeSearchOption[];
  /** Shown while nothing is found. */
  suggestions: readonly HomeSearchOption[];
  input: string;
  onPress: (option: HomeSearchOption) => void;
}

export const OptionList = ({ found, suggestions, input, onPress }: Props) => {
  // One flag picks both the data and the icon, so a magnifying glass never stands beside a mere
  // suggestion.
  const hasFound = found.length > 0;
  const list = useRef<FlashListRef<HomeSearchOption>>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [input]);

  // extraData redraws the rows when the input changes but the array does not; without it the bold
  // part could lag behind. Headings and options have separate item types, so a recycled view is
  // reused for its own kind.
  return (
    <List
      ref={list}
      data={hasFound ? found : suggestions}
      extraData={input}
      keyExtractor={({ title, type, value }) => `${type}_${title}_${value}`}
      getItemType={({ header }) => (header ? 'heading' : 'option')}
      maintainVisibleContentPosition={FROM_THE_TOP}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <HomeListOption item={item} onPress={onPress} isFound={hasFound} currentInput={input} />
      )}
    />
  );
};

/**
 * Keeping visible rows in place as the data changes would work against the jump to the top.
 */
const FROM_THE_TOP = { disabled: true };

/**
 * flexShrink lets a long label be cut off within the row.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: legacyColors.gray },
  label: {
    flexShrink: 1,
    fontSize: 16,
    lineHeight: 24,
  },
  heading: { paddingTop: 20, paddingBottom: 4, paddingHorizontal: 20, fontWeight: '800' },
  typed: { fontWeight: '700' },
});
