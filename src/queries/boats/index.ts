export { useBoat, useRelatedBoats } from './boat';
export { boatKeys, boatQueryOptions, getRelatedBoats, getSimilarBoats } from './boatQueries';
export type { LikedBoatsResult, LikedListParams } from './boatQueries';
export { useBoatsYouLiked, useLikedBoats, usePrefetchLikedBoats } from './likedBoats';
export { useLikeBoatMutation, useUnlikeBoatMutation } from './likeMutations';
export type { LikeableBoat } from './likeMutations';
export { useSimilarBoats } from './similarBoats';
