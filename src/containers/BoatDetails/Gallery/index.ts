export { FullScreenImageGallery } from './FullScreenImageGallery';
