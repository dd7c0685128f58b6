export { useBoat, useRelatedBoats } from './boat';
export { boatKeys, boatQueryOptions } from './boatQueries';
export type { LikedBoatsResult } from './boatQueries';
export { useBoatsYouLiked, useIsLiked, useLikedBoats, usePrefetchLikedBoats } from './likedBoats';
export { useLikeBoatMutation, useUnlikeBoatMutation } from './likeMutations';
export type { LikeableBoat } from './likeMutations';
export { useSimilarBoats } from './similarBoats';
