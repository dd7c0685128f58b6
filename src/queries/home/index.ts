export { homeKeys, homeQueryOptions, useBoatsNearYou, useHomeData } from './homeData';
export type { HomeData } from './homeData';
export { getPopupMessage } from './popupMessage';
