export { useBoatsNearYou } from './homeData';
export { homeKeys, homeQueryOptions, useHomeData } from './homeData';
export type { HomeData } from './homeData';
export { getPopupMessage } from './popupMessage';
export { getRecentBoats, validateRecentBoats } from './recentBoats';
