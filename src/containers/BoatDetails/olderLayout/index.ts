export { BoatDetailHeader } from './BoatDetailHeader';
export { BoatDetailInfo } from './BoatDetailInfo';
export { BoatDetailSections } from './BoatDetailSections';
