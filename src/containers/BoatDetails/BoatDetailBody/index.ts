export { BoatDetailBody } from './BoatDetailBody';
