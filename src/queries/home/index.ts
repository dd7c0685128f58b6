export { homeKeys, homeQueryOptions, useBoatsNearYou, useHomeData } from './homeData';
export type { HomeData } from './homeData';
export { prefetchHome } from './prefetchHome';
export { getPopupMessage } from './popupMessage';
