export { BoatCarousel, type BoatCarouselProps } from './BoatCarousel';
