export { BoatDetailsScreen } from './BoatDetailsScreen';
