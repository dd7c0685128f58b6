import { fold } from './normalizeSearchText';

export const TYPEAHEAD_SEARCH_MODE = { START: 'start', ANY: 'any' } as const;
export type TypeAheadSearchMode =
  (typeof TYPEAHEAD_SEARCH_MODE)[keyof typeof TYPEAHEAD_SEARCH_MODE];

// A list is searched again with every letter typed, so it is folded once.
const foldedLists = new WeakMap<readonly unknown[], Map<string | undefined, string[]>>();

const textOf = (item: unknown, field: string | undefined): string => {
  const text = field === undefined ? item : (item as Record<string, unknown> | null)?.[field];
  return text ? String(text) : '';
};

const foldedTexts = (items: readonly unknown[], field: string | undefined): string[] => {
  const byField = foldedLists.get(items) ?? new Map<string | undefined, string[]>();
  foldedLists.set(items, byField);
  const known = byField.get(field);
  if (known) return known;
  const texts = items.map((item) => fold(textOf(item, field)));
  byField.set(field, texts);
  return texts;
};

/** Items that begin with the query, then those that contain it; all of them for an empty one. */
export const searchList = <Item>(
  items: readonly Item[],
  query: string,
  { field, mode = 'any' }: { field?: string; mode?: TypeAheadSearchMode } = {},
): readonly Item[] => {
  if (query === '') return items;
  const wanted = fold(query);
  const atStart: Item[] = [];
  const inside: Item[] = [];
  foldedTexts(items, field).forEach((text, index) => {
    const place = text === '' ? -1 : text.indexOf(wanted);
    if (place >= 0) (place === 0 ? atStart : inside).push(items[index] as Item);
  });
  atStart.sort();
  return mode === TYPEAHEAD_SEARCH_MODE.START ? atStart : atStart.concat(inside.sort());
};
