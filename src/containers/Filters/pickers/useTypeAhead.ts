/*
 * Keeps a searchable data set for the life of a component and returns functions that query it. The
 * hook creates one closure on the first render and feeds it the caller's list on every render; a
 * query may replace the data set before searching. The lists and the mode live in that closure and
 * not in React state, so changing them causes no render.
 */
import { useState } from 'react';

import {
  searchList,
  TYPEAHEAD_SEARCH_MODE,
  type TypeAheadSearchMode,
} from '@/utils/search/searchList';

type Lists<Item> = readonly (readonly Item[])[];

interface TypeAheadQuery<Item> {
  typeAheadString?: string;
  /** Replaces the lists that are searched. */
  searchableArray?: readonly Item[] | Lists<Item>;
  /** Post-processes the matches of each list. */
  callback?: (found: readonly Item[]) => readonly Item[];
  /** The field that is searched, where items are records. */
  searchFieldName?: string;
}

interface TypeAhead<Item, Found> {
  typeAheadSearch: (query: TypeAheadQuery<Item>) => Found;
  updateDataSet: (items: readonly Item[] | Lists<Item>) => void;
  getDataSet: () => Lists<Item>;
  setSearchType: (mode: TypeAheadSearchMode) => TypeAheadSearchMode;
}

/**
 * One shared constant, so that a caller without a list passes the same reference on each render
 * and follow sees no change.
 */
const NOTHING: readonly never[] = [];

const createTypeAhead = <Item>() => {
  let lists: Lists<Item> = [NOTHING];
  let taken: readonly Item[] | Lists<Item> = NOTHING;
  let mode: TypeAheadSearchMode = TYPEAHEAD_SEARCH_MODE.ANY;

  const updateDataSet = (items: readonly Item[] | Lists<Item>) => {
    // An empty list is ignored and the previous data set stays searchable.
    if (items.length === 0) return;
    // The first element decides for the whole input: if it is an array, the input is taken as
    // several lists.
    lists = Array.isArray(items[0]) ? (items as Lists<Item>) : [items as readonly Item[]];
  };

  return {
    /** Replaces the data set when the hook's caller passes a different list. */
    follow: (items: readonly Item[] | Lists<Item>) => {
      // Compares by reference. An array built anew in each render is therefore loaded each time
      // and overrides a data set given through updateDataSet or a query.
      if (items === taken) return;
      taken = items;
      updateDataSet(items);
    },
    updateDataSet,
    getDataSet: () => lists,
    setSearchType: (next: TypeAheadSearchMode) => (mode = next),
    typeAheadSearch: ({
      typeAheadString = '',
      searchableArray = NOTHING,
      callback = (found) => found,
      searchFieldName,
    }: TypeAheadQuery<Item>) => {
      // The replacement outlasts this query: later calls without searchableArray search the same
      // lists.
      updateDataSet(searchableArray);
      const query = typeAheadString.trim();
      const found = lists.map((list) =>
        callback(searchList(list, query, { field: searchFieldName, mode })),
      );
      return found.length > 1 ? found : found[0];
    },
  };
};

/** Type-ahead over one list, or over several that are searched apart. */
export function useTypeAhead<Item>(lists: Lists<Item>): TypeAhead<Item, Lists<Item>>;
export function useTypeAhead<Item>(items?: readonly Item[]): TypeAhead<Item, readonly Item[]>;
export function useTypeAhead<Item>(items: readonly Item[] | Lists<Item> = NOTHING): unknown {
  const [typeAhead] = useState(createTypeAhead<Item>);
  // Runs during render, so a new list can be searched in the very render that brings it.
  typeAhead.follow(items);
  return typeAhead;
}
