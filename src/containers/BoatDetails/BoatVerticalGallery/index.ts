export { BoatVerticalGallery } from './BoatVerticalGallery';
