export { PlaceholderImage } from './PlaceholderImage';
