export { useBoatsNearYou } from './boatsNearYou';
export { homeKeys, homeQueryOptions, useHomeData } from './homeData';
export type { HomeData } from './homeData';
export { getPopupMessage } from './popupMessage';
export { getRecentBoats, validateRecentBoats } from './recentBoats';
