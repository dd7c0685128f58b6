export { BoatDetailInfo } from './BoatDetailInfo';
