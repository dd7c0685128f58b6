export { BoatDetailScreenWrapper } from './BoatDetailScreenWrapper';
