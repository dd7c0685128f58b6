/*
 * Gives the store a typed, empty list of browse types; the reducer returns the state it was given.
 */
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

import { createReducer } from './createReducer';

export type TypesSliceState = { data: BrowseTypeEntry[] };

export const initialState: TypesSliceState = { data: [] };

/** No action fills the list. */
export const browseTypes = createReducer(initialState, {});
