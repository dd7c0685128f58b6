/** What a liked list depends on. */
export type LikedListParams = { sort: string; rate: string; length: string };

const all = ['boats'] as const;
const details = [...all, 'details'] as const;
const relatedLists = [...all, 'related'] as const;
const liked = [...all, 'liked'] as const;

export const boatKeys = {
  all,
  details,
  detail: (id: number | string, params: object) => [...details, id, params] as const,
  relatedLists,
  relatedList: (ids: readonly number[]) => [...relatedLists, ids] as const,
  similarList: (id: string) => [...all, 'similar', id] as const,
  liked,
  // Rate and length are part of the key, so a change of either leads to another entry, while
  // `liked` remains the prefix that reaches them all.
  likedList: (params: LikedListParams) => [...liked, params] as const,
};
