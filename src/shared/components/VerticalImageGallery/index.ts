export { VerticalImageGallery } from './VerticalImageGallery';
export { VerticalImageGalleryItem, type GalleryImage } from './VerticalImageGalleryItem';
