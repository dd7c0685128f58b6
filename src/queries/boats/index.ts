export { useBoatsYouLiked } from './boatsYouLiked';
export { useBoat, useRelatedBoats } from './boat';
export { boatKeys } from './keys';
export type { LikedListParams } from './keys';
export { useLikeBoatParams, useLikedBoats, usePrefetchLikedBoats } from './likedBoats';
export {
  UNLIKE_BOAT_CONTEXT,
  UNLIKE_BOAT_ERROR_MESSAGE,
  useLikeBoatMutation,
  useUnlikeBoatMutation,
} from './likeMutations';
export { createOptimisticUpdate, handleMutationError } from './optimisticUpdate';
export type { LikeableBoat } from './optimisticUpdate';
export { boatQueryOptions } from './queryOptions';
export type { LikedBoatsResult } from './queryOptions';
export { getRelatedBoats, getSimilarBoats } from './relatedBoats';
export { useSimilarBoats } from './similarBoats';
