export { Like, type LikeProps } from './Like';
export type { LikedBoat } from './useLike';
export { useRouteContext } from './useRouteContext';
