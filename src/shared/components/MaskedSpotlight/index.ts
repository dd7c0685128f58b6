export { MaskedSpotlight } from './MaskedSpotlight';
