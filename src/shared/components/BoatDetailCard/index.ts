export { BoatDetailCard, type BoatDetailCardProps, type CardBoat } from './BoatDetailCard';
export { getBoatImage } from './getBoatImage';
